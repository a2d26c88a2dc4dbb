/*
 * Lists a section's lessons in titled groups. `CourseFrame` supplies the course and the scroll
 * handler, `sectionInView` selects the section, and the helper splits its lessons into groups.
 * Pressing a row passes the lesson to the opener that was made for this course.
 */
import { authorLine } from "@/catalog";
import type { Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { ListCollections } from "@/ui-mobile/collections";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { BelowBar, CourseFrame } from "../sections/CourseFrame";
import { LessonRow, LikedLessonRow } from "../sections/LessonRow";
import type { EmbeddedCourseProps } from "../sections/models";
import { lessonOpener } from "../sections/openLesson";
import { lessonsOf } from "../sections/syllabus";
import { sectionInView, titleOf } from "./sectionInView";

/**
 * A group with an empty title gets the translated text for "others".
 */
function GroupTitle({ title }: { title: string }) {
  const { t } = useTranslation("newsfeed");
  const { sx } = useTheme();
  return (
    <Text
      category="label"
      role="heading"
      style={[{ textTransform: "uppercase" }, sx({ marginHorizontal: 4, marginTop: 4, marginBottom: 1 })]}
    >
      {title || t("others")}
    </Text>
  );
}

/** The lessons of one section, grouped by their tags. */
export function Lessons(props: EmbeddedCourseProps) {
  const { data, callbacks, helper } = props;
  // One line for the whole course: each row shows the same authors.
  const authors = authorLine(data.authorData?.authorsData);
  return (
    <CourseFrame data={data} callbacks={callbacks} title={titleOf(props)}>
      {(course, onScroll) => {
        // The number of groups decides whether titles are shown. With two groups
        // `showHeaderAndFooter` is true for both, while a single group gets false, because there
        // is nothing to tell it apart from.
        const groups = helper.getSectionalListofAllLesson(lessonsOf(course, sectionInView(props)));
        const open = lessonOpener(course, callbacks);
        // The name needs its capital letter, since JSX would take `row` for a built-in element.
        // Both components get the same props.
        const Row = course.isLessonLikesEnabled ? LikedLessonRow : LessonRow;
        return (
          <ListCollections<Lesson>
            variant="section_list"
            renderData={groups.map((group) => ({
              ...group,
              config: { showHeaderAndFooter: groups.length > 1 },
            }))}
            onScroll={onScroll}
            ListHeaderComponent={<BelowBar />}
            renderSectionHeader={({ item }) => <GroupTitle title={String(item)} />}
            renderItemCallback={({ item }) => (
              <Row
                hasPicture
                lesson={item}
                authors={authors}
                callbacks={callbacks}
                onPress={() => open(item)}
              />
            )}
          />
        );
      }}
    </CourseFrame>
  );
}
