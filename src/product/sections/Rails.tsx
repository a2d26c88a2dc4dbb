/*
 * Draws the rows of lessons that can stand above a course's sections: the last played lesson, the
 * newest ones and the popular ones. `Rails` checks the setting of each row and passes all its
 * props on, so a row that is switched off isn't mounted and selects no lessons. The cards of the
 * popular row come from the caller's `renderCard`, while the other two build their own and call
 * `open`.
 */
import type { ReactElement } from "react";
import { View } from "react-native";
import { authorLine, MiniTitleCard, Strip, StripHeader } from "@/catalog";
import { capitaliseWords } from "@/core/utils";
import type { CourseDetails, Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { WideCard } from "@/ui-mobile/product-cards";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { SectionsProps } from "./models";
import type { RailSettings } from "./railSettings";
import { allLessonsOf, newestLessons, popularLessons } from "./syllabus";

interface RailsProps extends Pick<SectionsProps, "data" | "lastAccessedLessons"> {
  course: CourseDetails;
  settings: RailSettings;
  open: (lesson: Lesson) => void;
  renderCard: (lesson: Lesson) => ReactElement;
}

function LastPlayed({ data, course, lastAccessedLessons, open }: RailsProps) {
  const { t } = useTranslation("newsfeed");
  const { sx } = useTheme();
  const colors = useKittenTheme();
  // Undefined if no lesson is recorded for this course. Then `find` has no match, just as for a
  // recorded lesson that the course doesn't contain, and the whole row is left out.
  const lessonId = lastAccessedLessons[course.courseId]?.lessonId;
  const lesson = allLessonsOf(course).find(({ id }) => id === lessonId);
  if (!lesson) return null;
  // The spread splits the title into code points, so an emoji at its start isn't cut in half, as
  // it would be with `lessonTitle[0]`. An empty title gives undefined.
  return (
    <>
      <StripHeader title={capitaliseWords(t("recentlyPlayed"))} />
      <View style={sx({ marginHorizontal: 4 })}>
        <WideCard
          cardSize="small"
          title={lesson.lessonTitle || " "}
          description={authorLine(data.authorData?.authorsData)}
          thumbnailTitle={[...lesson.lessonTitle][0]}
          image={lesson.lessonThumbnailSrc}
          defaultBackgroundImageColor={[colors["color-primary-100"], colors["color-primary-200"]]}
          onPress={() => open(lesson)}
        />
      </View>
    </>
  );
}

function Newest({ data, course, settings, open }: RailsProps) {
  const { t } = useTranslation("newsfeed");
  const authors = authorLine(data.authorData?.authorsData) || " ";
  return (
    <>
      <StripHeader title={t("recentlyAdded")} />
      <Strip>
        {newestLessons(course, settings.recentlyAddedLength).map((lesson) => (
          <MiniTitleCard
            key={lesson.id}
            body={{ title: lesson.lessonTitle, subtitle: authors, image: lesson.lessonThumbnailSrc }}
            onClick={() => open(lesson)}
          />
        ))}
      </Strip>
    </>
  );
}

function Popular({ course, settings, renderCard }: RailsProps) {
  const { t } = useTranslation("newsfeed");
  const lessons = popularLessons(course, settings.popularLength);
  // The course has the last word: with likes disabled, the row stays away even if `showPopular` is
  // set.
  if (!course.isLessonLikesEnabled || !lessons.length) return null;
  return (
    <>
      <StripHeader title={t("popular")} />
      <Strip>{lessons.map(renderCard)}</Strip>
    </>
  );
}

/** The carousels above a course's sections, according to the school's settings. */
export const Rails = (props: RailsProps) => (
  <>
    {props.settings.showRecentlyPlayed && <LastPlayed {...props} />}
    {props.settings.showRecentlyAdded && <Newest {...props} />}
    {props.settings.showPopular && <Popular {...props} />}
  </>
);
