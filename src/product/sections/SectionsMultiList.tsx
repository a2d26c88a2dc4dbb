/*
 * Draws an embedded course as one strip of lessons per section, with optional rails above and a
 * modal for liked or bookmarked lessons. The only state is `shownList`: a menu action sets it, and
 * closing the modal sets it back to null. `Content` reads the settings and builds the `open` and
 * `renderCard` functions that rails and strips share. The modal is drawn next to `Content`, which
 * therefore stays mounted beneath it.
 */
import { useState } from "react";
import { iconConstants } from "@/assets";
import { NewsfeedCourseDetailsLessonCard as LessonCard, Strip, StripHeader } from "@/catalog";
import type { CourseDetails, Lesson } from "@/courses";
import { useTranslation } from "@/i18n";
import { Collections } from "@/ui-mobile/collections";
import { BookmarksList, LikesList } from "./ChosenLessons";
import { BelowBar, CourseFrame } from "./CourseFrame";
import type { SectionsProps } from "./models";
import { lessonOpener } from "./openLesson";
import { Rails } from "./Rails";
import { getEntitySelector, useRailSettings } from "./railSettings";
import { allLessonsOf, lessonsOf, sectionsOf } from "./syllabus";
import { useAdmission } from "./useAdmission";

type ShownList = "likes" | "bookmarks" | null;

/**
 * Returns one menu action for the lessons that the learner likes, and one for the bookmarked lessons. If such a list
 * would be empty, its action is left out.
 */
function useMarkedActions({ data, bookmarks }: SectionsProps, show: (list: ShownList) => void) {
  const { t } = useTranslation("newsfeed");
  const { courseDetails: course } = data.courseData;
  // Undefined until the course details are there, so the action for likes is left out at first.
  // The one for bookmarks doesn't wait for the course.
  const hasLikes = course && allLessonsOf(course).some(({ likeId }) => likeId);
  const likes = { title: t("viewLikes"), iconName: iconConstants.heartFill, action: () => show("likes") };
  const marks = {
    title: t("bookmark_plural"),
    iconName: iconConstants.bookmarkFilled,
    action: () => show("bookmarks"),
  };
  // `flat` removes the empty arrays, so a missing action leaves no gap: with bookmarks but no
  // likes, the result is just `[marks]`.
  return [hasLikes ? likes : [], bookmarks.length ? marks : []].flat();
}

function Content({ course, ...props }: SectionsProps & { course: CourseDetails }) {
  const { data, callbacks, params } = props;
  const { t } = useTranslation("newsfeed");
  // Without an id, `Number(undefined)` is NaN and matches no type of post. `entity` is then
  // undefined, which means no rails and the default lengths.
  const entity = getEntitySelector((params?.postTypeDetails as { id?: unknown } | undefined)?.id);
  const settings = useRailSettings(entity);
  const open = lessonOpener(course, callbacks);
  // Serves the popular rail as well as the strips. The key must be unique only within one strip,
  // so the same lesson can appear in a rail and in its section.
  const renderCard = (lesson: Lesson) => (
    <LessonCard
      key={lesson.id}
      lessonDetails={lesson}
      entity={entity}
      courseAuthor={data.authorData ?? undefined}
      showLikeButton={course.isLessonLikesEnabled}
      likeLesson={() => callbacks.likeLesson(lesson.id)}
      unlikeLesson={() => callbacks.unlikeLesson(lesson.id, lesson.likeId ?? 0)}
      navigateToEmbedLessonPlayer={() => open(lesson)}
    />
  );
  const rails = entity && <Rails {...props} {...{ course, settings, open, renderCard }} />;
  return (
    <Collections
      variant="list"
      data={sectionsOf(course)}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        <>
          <BelowBar />
          {rails}
        </>
      }
      renderItem={({ item: section }) => {
        const lessons = lessonsOf(course, section);
        const viewAll = () => callbacks.goToCourseDetailsLessons(course.courseId, section.id);
        // The link is offered only if the strip leaves lessons out. With the default length of 5,
        // a section with 5 lessons has no link, while one with 7 shows 5 cards and the link.
        return (
          <>
            <StripHeader
              title={section.sectionTitle}
              link={t("viewAll")}
              onViewAll={lessons.length > settings.sectionItemsLength ? viewAll : undefined}
            />
            <Strip>{lessons.slice(0, settings.sectionItemsLength).map(renderCard)}</Strip>
          </>
        );
      }}
    />
  );
}

/**
 * The sections of a course that is embedded in a newsfeed post, each with its first lessons. Carousels with
 * recently played, new and popular lessons come first.
 */
export function SectionsMultiList(props: SectionsProps) {
  const { data, callbacks } = props;
  const [shownList, show] = useState<ShownList>(null);
  const actions = useMarkedActions(props, show);
  // Learners may stay on the page of a free course, and for any other course they are led to the
  // checkout.
  useAdmission(data, ({ isFree, courseId }) => !isFree && callbacks.goToCheckout({ courseId }));
  // While `shownList` is null this is `BookmarksList`, but it isn't rendered, because the JSX
  // below checks `shownList` first.
  const List = shownList === "likes" ? LikesList : BookmarksList;
  return (
    <CourseFrame
      data={data}
      callbacks={callbacks}
      title={data.courseData.courseDetails?.courseTitle ?? ""}
      actions={actions}
    >
      {(course) => (
        <>
          <Content {...props} course={course} />
          {shownList && (
            <List
              {...props}
              course={course}
              open={lessonOpener(course, callbacks)}
              onClose={() => show(null)}
            />
          )}
        </>
      )}
    </CourseFrame>
  );
}
