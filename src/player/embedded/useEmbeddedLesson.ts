import { useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { LessonPositionType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import type { LessonBookmarkData, LessonData } from "../core";
import { useLessonBookmarks } from "../course-player/useLessonBookmarks";
import { useLearnerData } from "../useLearnerData";
import { idsOf, lessonStartOf } from "./content";
import type { EmbeddedPlayerProps } from "./models";

/**
 * Returns the store's data about the lesson that is open in the course. `lesson` is undefined if this player shows
 * other content.
 */
function useLessonInView({ isMockTest, qrToken, sourceCourseId, sourceLessonId }: EmbeddedPlayerProps) {
  const store = useStore(
    "selectCurrentCourseId",
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
    "selectCurrentLessonPosition",
    "selectResumeMediaCurrentLessonSlidePositions",
  );
  const isOfCourse = Boolean(sourceLessonId) && !isMockTest && !qrToken;
  const isInView =
    isOfCourse && sourceLessonId === store.currentLessonId && sourceCourseId === store.currentCourseId;
  return {
    lesson: (isInView && store.currentLessonDetails) || undefined,
    position: store.currentLessonPosition,
    left: isInView ? store.resumeMediaCurrentLessonSlidePositions : [],
  };
}

/**
 * Start position of the content. It stays the same during playback, and changes only when the parent screen requests
 * other content or another position.
 */
function useStart(props: EmbeddedPlayerProps, left: Parameters<typeof lessonStartOf>[1]) {
  const { sourceCourseId, sourceLessonId, sourceQuestionId, qrToken } = props;
  const { initialSlideIdx, initialSlideSeekPos } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: positions that playback stores must not change the start
  return useMemo(
    () => lessonStartOf(props, left),
    [sourceCourseId, sourceLessonId, sourceQuestionId, qrToken, initialSlideIdx, initialSlideSeekPos],
  );
}

const noBookmarks: LessonBookmarkData = {
  notebookDataForPlayer: {},
  bookmarkDataChanged: 0,
  isNotesEnabled: false,
};

/** Returns the data that the player needs about its content and about the learner. */
export function useEmbeddedLesson(props: EmbeddedPlayerProps) {
  const app = useAppStore();
  const learner = useLearnerData();
  const bookmarks = useLessonBookmarks();
  const { lesson, position, left } = useLessonInView(props);
  const start = useStart(props, left);
  const ids = idsOf(props);
  const lessonData: LessonData = {
    ...learner,
    ...start,
    ...ids,
    currentLessonId: props.sourceLessonId ?? 0,
    sectionId: lesson?.sectionId,
    schoolId: Number(getCustomerConfig().SCHOOL_ID) || 0,
    lessonTitle: props.title ?? "",
    lessonType: lesson?.lessonType,
    lessonChapters: [],
    lessonPosition: props.playerConfigurations?.isPodcastPlayer ? position : LessonPositionType.SINGLE_LESSON,
    liveLessonData: lesson?.liveLessonDetails,
    lessonThumbnailSrc: props.lessonThumbnailSrc,
    authorName: props.authorName,
    likeId: props.likeId,
    queryparams: props.contentSignedUrl?.replace(/^[^?]*\??/, "") ?? "",
    isFreeCourse: Boolean(props.isFreeProduct),
    isTrialLesson: Boolean(props.isTrialLesson),
    isTrialUser: Boolean(props.isTrialUser),
    isMarkedAsCompleted: false,
    onLeaveZoomMeeting: () => app.doClearCourseData(ids.courseId),
  };
  return { lesson, lessonData, lessonBookmarkData: lesson ? bookmarks : noBookmarks };
}
