/*
 * Renders the lesson player, or the one panel that explains why the lesson can't be played. The
 * course, the lesson and the learner's access come from the store, while hooks supply the lock,
 * the start position, the slides and the bookmarks. A chain of early returns then checks one
 * obstacle after another, so the first that applies decides what is shown, and their order
 * matters. Only when none is left do the slides and lesson data reach KvoSlider. The hooks all run
 * before the first return, as React needs the same hooks on every render.
 */
import { type Ref, useMemo } from "react";
import { View } from "react-native";
import { ContentType, EnrollmentState, type LiveStatus } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { constructSlideDataForLessonPlay } from "@/courses";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { ScanDialog } from "@/ui-mobile/player";
import {
  type PlayerCallbacks,
  type PlayerConfigurations,
  type SlidePlayRecord,
  turnFullScreen,
} from "../core";
import { ContentDripping, LessonLocked, PlayerBasicError, PurchaseOverlay } from "../panels";
import { KvoSlider, type LessonPlayerHandle } from "../slides";
import { useIsLessonStored } from "./downloads/useIsLessonStored";
import { useLessonBookmarks } from "./useLessonBookmarks";
import { useLessonData } from "./useLessonData";
import { useLessonLock } from "./useLessonLock";
import { useLessonNavigation } from "./useLessonNavigation";
import { useLessonStart } from "./useLessonStart";

export interface PlayerProps {
  ref?: Ref<LessonPlayerHandle>;
  callbacks: PlayerCallbacks;
  dimensions: { width: number; height: number };
  playerConfigurations?: Partial<PlayerConfigurations>;
  /**
   * If true, the purchase overlay replaces the player even for a learner who has access.
   */
  instalmentDueExpired?: boolean;
  liveServerData?: { liveStatus: LiveStatus };
  goBack: () => void;
  clearCache: () => void;
  onEnroll?: () => void;
}

/** Used for a lesson without slides. The player then shows that the lesson is under construction. */
const placeholder: SlidePlayRecord = {
  slideState: 0,
  fileType: ContentType.UNENCRYPTED_IMAGE,
  uri: "about:blank",
  bookmarkFileName: "",
  serverFileId: 0,
};

/** Android's bit in `serverDeviceType`, a bit mask of the devices on which a course can be played. */
const ANDROID = 1;

/** The slides of the current lesson. They change when the lesson's files have been downloaded or deleted. */
function useSlides() {
  const app = useAppStore();
  const store = useStore(
    "selectCurrentLessonDetails",
    "selectCurrentCourseId",
    "selectCurrentCourseContentSignedUrl",
    "selectUserEnrollmentState",
  );
  const { currentLessonDetails: lesson, currentCourseId: courseId } = store;
  const contentSignedUrl = store.currentCourseContentSignedUrl;
  // Every state but PURCHASED counts as trial, also that of an enrolled learner. The download code
  // uses the same rule, so both look for the same stored copy of a lesson.
  const isTrial = store.userEnrollmentState !== EnrollmentState.PURCHASED;
  const isStored = useIsLessonStored(lesson);
  // The download data is read here without being a dependency. A change of `isStored` is what
  // causes a new read, so the slides keep their identity while a download progresses.
  return useMemo(() => {
    const downloads = isStored ? app.selectDownloadData() : undefined;
    return constructSlideDataForLessonPlay(lesson, { courseId, contentSignedUrl, downloads, isTrial });
  }, [app, lesson, courseId, contentSignedUrl, isStored, isTrial]);
}

/**
 * Defined outside the component, so that its identity stays the same and the memo that uses it
 * depends on the callbacks alone.
 */
const changePlayerOrientation = () => void turnFullScreen();

/** Plays the current lesson, or shows why it can't be played. */
export function Player(props: PlayerProps) {
  const { callbacks, goBack, clearCache, instalmentDueExpired } = props;
  const { t } = useTranslation("player");
  const store = useStore(
    "selectHasNoLessons",
    "selectCurrentCourseDetails",
    "selectCurrentCourseTitle",
    "selectCurrentLessonDetails",
    "selectIsFileScanCompleted",
    "selectHasAccessToPlay",
    "selectIsCourseExpired",
    "selectOwnership",
    "selectCurrentCourseError",
  );
  const { lock, askAgain } = useLessonLock();
  const { goToLessonToDoFirst } = useLessonNavigation();
  const { start, turn } = useLessonStart();
  // Needs the start position, so it has to follow useLessonStart.
  const lessonData = useLessonData(start);
  const slides = useSlides();
  const lessonBookmarkData = useLessonBookmarks();
  // The spread comes first, so this function replaces a `changePlayerOrientation` that the parent
  // may have passed. The result stays the same object as long as the parent passes the same
  // callbacks.
  const withTurning = useMemo(() => ({ ...callbacks, changePlayerOrientation }), [callbacks]);
  const { currentCourseDetails: course, currentLessonDetails: lesson } = store;
  const title = store.currentCourseTitle ?? "";

  if (store.hasNoLessons)
    return <PlayerBasicError errorMessage={t("emptyLesson")} title={title} goBack={goBack} />;
  // Leaves the screen blank while the course, the lesson or its data is missing. The code below
  // relies on all three being present.
  if (!course || !lesson || !lessonData) return <View style={{ flex: 1 }} />;
  if (!store.isFileScanCompleted)
    return (
      <ScanDialog
        isVisible
        title={t("scanning_folders_title")}
        message={t("scanning_folders_message")}
        leave={goBack}
      />
    );
  // Has to come before the purchase overlay. Access is still missing while ownership is awaited,
  // so an owner would otherwise see an offer to buy the course for a moment.
  if (!store.hasAccessToPlay && store.ownership === "awaited") return <Loading />;
  // Without knowing who owns the course, the player shows the course error instead of offering a
  // purchase. The message is empty if the store holds no error.
  if (!store.hasAccessToPlay && store.ownership === "unknown")
    return (
      <PlayerBasicError
        errorMessage={store.currentCourseError?.errorMessage ?? ""}
        title={title}
        goBack={goBack}
      />
    );
  // Missing access is conclusive here, because the awaited and unknown cases have already
  // returned.
  if (instalmentDueExpired || !store.hasAccessToPlay)
    return (
      <PurchaseOverlay
        isTrialLesson={lesson.isTrialLesson}
        instalmentDueExpired={instalmentDueExpired}
        isCourseExpired={store.isCourseExpired}
        goBack={goBack}
        backTitle={title}
        lessonTitle={lesson.lessonTitle}
        onEnroll={props.onEnroll}
      />
    );
  // Tests a single bit, so other devices may be set as well: 5 & 1 is 1 and the lesson plays, but
  // 6 & 1 is 0 and the error appears.
  if (!(course.serverDeviceType & ANDROID))
    return (
      <PlayerBasicError
        errorMessage={t("sell_on_device_error", { device: "android" })}
        title={title}
        goBack={goBack}
      />
    );
  // Every state except "open" blocks the lesson. The panel gets a function for asking again only
  // in the state "unknown", not while an answer is on its way.
  if (lock !== "open")
    return (
      <LessonLocked
        title={lesson.lessonTitle}
        goBack={goBack}
        isAsking={lock === "asking"}
        askAgain={lock === "unknown" ? askAgain : undefined}
        goToPreviousLesson={() => goToLessonToDoFirst(lesson.id)}
      />
    );
  // A lesson without slides skips this panel and goes on to the placeholder, even if it isn't
  // released yet. The key gives each lesson a fresh panel, so no state is carried over from the
  // one before.
  if (slides.length && lesson.dripData && !lesson.dripData.isReleased)
    return (
      <ContentDripping
        key={lesson.id}
        data={lesson.dripData}
        title={lesson.lessonTitle}
        goBack={goBack}
        clearCache={clearCache}
      />
    );
  return (
    <KvoSlider
      ref={props.ref}
      slideData={slides.length ? slides : [placeholder]}
      lessonData={lessonData}
      callbacks={withTurning}
      dimensions={props.dimensions}
      lessonBookmarkData={lessonBookmarkData}
      playerConfigurations={props.playerConfigurations}
      currentBookMarkIdTs={turn}
      lessonDownloadStatusVersion={slides.filter(({ uri }) => uri.startsWith("file://")).length}
      liveServerData={props.liveServerData}
      currentCourseDetails={course}
    />
  );
}
