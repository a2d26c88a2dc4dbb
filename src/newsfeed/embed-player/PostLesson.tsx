/*
 * Passes a lesson, its course and the player data from the store to the embedded player, and adds
 * a list of episodes for podcasts. The player opens the list and the list closes itself, so the
 * open state is kept here, above both. Selecting an episode calls `openLesson`; once a lesson with
 * another id arrives through the props, the effect closes the list.
 */
import { useEffect, useState } from "react";
import { useStore } from "@/core/store";
import type { CourseDetails, Lesson } from "@/courses";
import { hostPlayer } from "@/exams";
import { EmbeddedPlayer, useLessonNavigation } from "@/player";
import { SyllabusListModal } from "@/ui-mobile/lists";

interface PostLessonProps {
  course: CourseDetails;
  lesson: Lesson;
  isPodcast: boolean;
  goBack: () => void;
}

/**
 * Joins the names in the reverse of their stored order, so authors A, B and C give "C, B, A".
 * Without author data the result is an empty string. `reverse` changes an array in place, but here
 * it works on the new array from `map`, so the array in the store keeps its order.
 */
function useAuthorLine(): string {
  const { currentAuthorData: authors } = useStore("selectCurrentAuthorData");
  return (authors?.authorsData ?? [])
    .map(({ authorName }) => authorName)
    .reverse()
    .join(", ");
}

/**
 * Page with the player for the lesson of a post. A podcast starts automatically and has a list of the other episodes.
 */
export function PostLesson({ course, lesson, isPodcast, goBack }: PostLessonProps) {
  const [isOpen, setOpen] = useState(false);
  const authorName = useAuthorLine();
  const { openLesson } = useLessonNavigation();
  // `player` can be undefined, which is why the trial flags below go through `?.` and `Boolean`
  // and become false in that case.
  const { playerDataOfCurrentLesson: player, currentCourseContentSignedUrl } = useStore(
    "selectPlayerDataOfCurrentLesson",
    "selectCurrentCourseContentSignedUrl",
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: closes the list when another episode was selected
  useEffect(() => setOpen(false), [lesson.id]);
  // `hostPlayer()` is spread first, so the explicit props win over any of the same name. The
  // player can request the list for any lesson, but the list is rendered only for podcasts, so
  // otherwise the request shows nothing.
  return (
    <>
      <EmbeddedPlayer
        {...hostPlayer()}
        shouldSendTAVOWatchTimeAnalytics
        title={lesson.lessonTitle}
        lessonThumbnailSrc={lesson.lessonThumbnailSrc}
        likeId={lesson.likeId}
        isFreeProduct={Boolean(course.isFree)}
        isTrialUser={Boolean(player?.isTrialUser)}
        isTrialLesson={Boolean(player?.isTrialLesson)}
        LessonSlideData={lesson.slides}
        contentSignedUrl={currentCourseContentSignedUrl}
        sourceLessonId={lesson.id}
        sourceCourseId={course.courseId}
        sourceProductType={course.courseType}
        authorName={authorName}
        navigateBack={goBack}
        openSyllabusModal={() => setOpen(true)}
        playerConfigurations={{
          isEmbeddedPlayer: true,
          hideFullscreen: false,
          hideSettingsIcon: false,
          isAutoPlayEnabled: isPodcast,
          isPodcastPlayer: isPodcast,
          showLikeButton: Boolean(course.isLessonLikesEnabled),
        }}
      />
      {isPodcast && (
        <SyllabusListModal
          isOpen={isOpen}
          currentCourseDetails={course}
          closeModal={() => setOpen(false)}
          authorName={authorName}
          currentLessonId={lesson.id}
          onPressLesson={(sectionId, lessonId) => openLesson({ sectionId, lessonId })}
        />
      )}
    </>
  );
}
