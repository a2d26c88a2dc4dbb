/*
 * Shows list rows of one, two and three lines, a two-column list and the syllabus of a course. The
 * rows are kept as data, grouped by the name of their specimen, and turned into elements at the
 * end. Titles, teachers and pictures come from the gallery's sample courses, while the syllabus is
 * put together here from nine lesson titles.
 */
import { useState } from "react";
import { View } from "react-native";
import { type ListItemProps, ListItems, ScannableList, SyllabusListModal } from "@/ui-mobile/lists";
import { MediaCard } from "@/ui-mobile/product-cards";
import { Button } from "@/ui-mobile/text";
import { courses, longCourse, manyCourses, plainCourse } from "../courses";
import { Phone } from "../Phone";
import type { GallerySection } from "../section";

/**
 * A row with onPress can be pressed; this one has no effect.
 */
const nothing = () => undefined;
/**
 * Taken by position, so reordering the sample courses changes which texts appear in the rows
 * below.
 */
const [biology, weather, chemistry] = courses;

/**
 * Each key becomes the name of a specimen. The line type is added by map after the row's own
 * properties, so a group cannot mix types by accident. "Nothing" holds one empty row, to show what
 * an item makes of no props at all.
 */
const rows: Record<string, ListItemProps[]> = {
  "One line": [
    {
      primaryText: "Settings",
      supportedVisualType: "icon",
      supportedVisualSource: "Settings",
      onPress: nothing,
    },
    { primaryText: "Dark mode", metaDataType: "switch", metaDataOptions: { defaultValue: true } },
    { primaryText: "Send me a weekly letter", metaDataType: "checkbox" },
  ].map((row) => ({ ...row, listItemType: "one-line" })),
  "Two lines": [
    {
      primaryText: biology.teacher,
      secondaryText: "Botanist",
      supportedVisualType: "avatar",
      metaDataType: "icon",
      metaDataOptions: { iconName: "Message" },
      onPress: nothing,
    },
    {
      primaryText: weather.title,
      secondaryText: weather.about,
      supportedVisualType: "small-thumbnail",
      supportedVisualSource: weather.image,
      isSelected: true,
      onPress: nothing,
    },
    {
      primaryText: plainCourse.title,
      secondaryText: plainCourse.about,
      supportedVisualType: "small-thumbnail",
    },
  ],
  "Three lines": [
    {
      overlineText: chemistry.topic,
      primaryText: chemistry.title,
      secondaryText: chemistry.about,
      supportedVisualType: "large-thumbnail",
      supportedVisualSource: chemistry.image,
      metaDataType: "expand-collapse",
      metaDataOptions: { isCollapsed: true },
      onPress: nothing,
    },
    {
      primaryText: longCourse.title,
      secondaryText: longCourse.about,
      enableScrollForPrimaryText: true,
      supportedVisualType: "small-thumbnail",
    },
  ].map((row) => ({ ...row, listItemType: "three-line" })),
  Nothing: [{}],
};

/**
 * The order counts: ids, sections and pictures are all worked out from a title's place. Nine
 * titles fill three sections of three.
 */
const lessonTitles = [
  "A wall",
  "A lens",
  "A name",
  "A drawing",
  "Rain",
  "Frost",
  "Spores",
  "A map",
  "A letter",
];
/**
 * Ids start at 1, so the nine places 0 to 8 become 1 to 9.
 */
const lessonIds = lessonTitles.map((_, place) => place + 1);
/**
 * Membership is stored twice and has to agree: a section lists its lesson ids, and a lesson names
 * its section. "Rain" is at place 4, so it has id 5 and section floor(4 / 3) + 1 = 2, whose
 * slice(3, 6) holds ids 4, 5 and 6. Its picture is that of course 4 % 4 = 0, so at least four
 * sample courses are needed.
 */
const course = {
  sections: {
    sectionIds: [1, 2, 3],
    sectionDetails: {
      1: { sectionTitle: "Getting started", lessonIds: lessonIds.slice(0, 3) },
      2: { sectionTitle: "Out in the weather", lessonIds: lessonIds.slice(3, 6) },
      3: { sectionTitle: "What to do with it", lessonIds: lessonIds.slice(6) },
    },
  },
  lessons: {
    lessonDetails: Object.fromEntries(
      lessonTitles.map((lessonTitle, place) => [
        place + 1,
        { sectionId: Math.floor(place / 3) + 1, lessonTitle, lessonThumbnailSrc: courses[place % 4].image },
      ]),
    ),
  },
};

/**
 * Choosing a lesson moves the mark but does not clear the open flag, so several can be tried in
 * turn.
 */
function Syllabus() {
  const [isOpen, setOpen] = useState(false);
  // Lesson 8 is "A map" in the third section, so the current lesson is not at the top when the
  // syllabus opens.
  const [lesson, setLesson] = useState(8);
  return (
    <>
      <Button text="Open the syllabus" onPress={() => setOpen(true)} />
      <SyllabusListModal
        currentCourseDetails={course}
        isOpen={isOpen}
        closeModal={() => setOpen(false)}
        currentLessonId={lesson}
        onPressLesson={(_, lessonId) => setLesson(lessonId)}
        authorName={biology.teacher}
      />
    </>
  );
}

/**
 * Two cards of 152 with a gap of 8 and a padding of 4 on either side take 2 * 152 + 8 + 8 = 320,
 * so a change to one of these widths affects the others. The list wants string keys, hence the
 * conversion of the id.
 */
export const lists: GallerySection = {
  title: "Lists",
  specimens: [
    ...Object.entries(rows).map(([name, items]) => ({
      name,
      show: (
        <View>
          {items.map((item, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
            <ListItems key={place} {...item} />
          ))}
        </View>
      ),
    })),
    {
      name: "Two columns",
      show: (
        <Phone>
          <ScannableList
            data={manyCourses(40)}
            keyExtractor={({ id }) => String(id)}
            columnWrapperStyle={{ gap: 8, padding: 4 }}
            renderItem={({ item }) => (
              <MediaCard title={item.title} image={item.image} width={152} actionBarText={item.price} />
            )}
          />
        </Phone>
      ),
    },
    { name: "Syllabus", show: Syllabus },
  ],
};
