import { showToast } from "@/core/services";
import { I18n } from "@/i18n";
import {
  isMediaAudioVideo,
  type LessonData,
  MAX_BOOKMARK_LIMIT_IN_STREAMING_LESSON,
  type PlayerCallbacks,
  showControls,
  useCurrentSlide,
  usePlayerStore,
} from "../core";

interface Lesson {
  params: LessonData;
  callbacks: PlayerCallbacks;
}

/** Bookmarks of the current slide, and the action that adds or removes a bookmark. */
export function useBookmarks({ params, callbacks }: Lesson) {
  const { dispatch } = usePlayerStore();
  const { kind, bookmarks, isEnabled } = useCurrentSlide((slide, slider) => ({
    kind: slide.myType,
    bookmarks: slider.lessonBookmarkData?.notebookDataForPlayer[slide.mySlideId],
    isEnabled: Boolean(slider.lessonBookmarkData?.isNotesEnabled),
  }));
  const isBookmarked = Boolean(bookmarks?.length);
  const isAudioVideo = isMediaAudioVideo(kind);
  // Documents and pictures have at most one bookmark, so pressing the button again removes it.
  const addsOne = isAudioVideo || !isBookmarked;
  const onPress = () => {
    dispatch(showControls(Date.now()));
    const isFull = (bookmarks?.length ?? 0) > MAX_BOOKMARK_LIMIT_IN_STREAMING_LESSON;
    if (isFull && addsOne) return showToast(I18n.t("Bookmark_Limit_Exceeded"));
    if (params.isTrialUser) return showToast(I18n.t("bookmarkNotBought"));
    callbacks.playerBookMarkCallBack?.(isBookmarked, bookmarks?.[0]?.id ?? 0, isAudioVideo, bookmarks ?? []);
  };
  return { isBookmarked, isEnabled, onPress };
}
