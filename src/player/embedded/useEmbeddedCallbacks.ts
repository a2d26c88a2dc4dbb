/*
 * Builds the callbacks through which the player reaches the store, the navigation and the host
 * screen. Store callbacks form the base, the embedded player's versions replace some of them, and
 * the host's `kvoPlayerCallback` has the last word. Values that may change during playback are
 * read through a ref at the time of the call, so the object needn't be rebuilt for them.
 */
import { type RefObject, useMemo, useRef } from "react";
import { likeContentTypes } from "@/core/constants";
import { type AppStore, useAppStore } from "@/core/store";
import { useWayOut } from "../controls";
import { type PlayerCallbacks, turnFullScreen } from "../core";
import { useBookmarking } from "../course-player/useBookmarking";
import { useLessonNavigation } from "../course-player/useLessonNavigation";
import { navigateToSuperLivePage } from "../media/live/navigation";
import type { LessonPlayerHandle } from "../slides";
import { storeCallbacks } from "../storeCallbacks";
import { askForHelp, ticketOf } from "./askForHelp";
import type { EmbeddedPlayerProps } from "./models";

/**
 * The player passes only ids. The content type is fixed here, so that likes are stored for
 * lessons.
 */
const likesOf = (app: AppStore): Pick<PlayerCallbacks, "addLike" | "removeLike"> => ({
  addLike: (lessonId) => app.doAddLike(lessonId, likeContentTypes.LESSON),
  removeLike: (likeId, lessonId) => app.doRemoveLike(likeId, lessonId, likeContentTypes.LESSON),
});

/**
 * Callbacks that the player calls, for example to open the next lesson. The returned object stays the same during a
 * lesson, because a new object would re-render all slides.
 */
export function useEmbeddedCallbacks(
  props: EmbeddedPlayerProps,
  player: RefObject<LessonPlayerHandle | null>,
  live: PlayerCallbacks,
): PlayerCallbacks {
  const app = useAppStore();
  const bookmark = useBookmarking(player, true);
  const navigation = useLessonNavigation();
  const goBack = useWayOut(props.navigateBack);
  const latest = useRef({ props, bookmark, navigation, goBack });
  // Updated on every render. Without this, the memoized callbacks below would keep using the props
  // and functions of the render in which they were created.
  latest.current = { props, bookmark, navigation, goBack };
  // These two are read while the object is built, so they are dependencies of the memo. A host
  // that passes a new `kvoPlayerCallback` object on each render gets a new callbacks object each
  // time.
  const { shouldSendTAVOWatchTimeAnalytics: isReported, kvoPlayerCallback } = props;
  return useMemo(() => {
    const own = storeCallbacks(app);
    const host = () => latest.current.props;
    // The order matters, because later entries replace earlier ones. An `undefined` entry also
    // replaces the one from `own`, which is how watch time reports are turned off.
    return {
      ...own,
      ...likesOf(app),
      goBack: () => latest.current.goBack(),
      diagnose: (slide) => askForHelp(host(), ticketOf(app, slide)),
      changePlayerOrientation: () => void turnFullScreen(),
      onGoToNextLesson: (lessonId) => latest.current.navigation.onGoToNextLesson(lessonId),
      onGoToPrevLesson: (lessonId) => latest.current.navigation.onGoToPrevLesson(lessonId),
      // In the embedded player, the button adds or removes a single bookmark. In the course player, a video can have
      // several bookmarks.
      playerBookMarkCallBack: (isMarked, noteId) => latest.current.bookmark(isMarked, noteId, false, []),
      navigateToSuperLivePlayer: (joinUrl) =>
        navigateToSuperLivePage(joinUrl, { currentLessonId: host().sourceLessonId ?? 0 }),
      toogleLivePlayerMode: (isLive) => {
        host().onLivePlayerModeUpdate?.(isLive);
        live.toogleLivePlayerMode?.(isLive);
      },
      openSyllabusModal: () => host().openSyllabusModal?.(),
      sendTAVOWatchTimeAnalytics: isReported ? own.sendTAVOWatchTimeAnalytics : undefined,
      // The host's handler replaces the store's handler; they don't both run.
      // `notifyOnPlayerPlaySuccess` has no such fallback and does nothing without a host handler.
      notifyOnPlayerError: (notice) =>
        (host().parentCallbacks?.notifyOnPlayerError ?? own.notifyOnPlayerError)(notice),
      notifyOnPlayerPlaySuccess: () => host().parentCallbacks?.notifyOnPlayerPlaySuccess?.(),
      ...kvoPlayerCallback,
    };
  }, [app, live, isReported, kvoPlayerCallback]);
}
