/*
 * Checks when `useLessonStore` replaces the player store after a download, and that the position
 * survives. Each test renders the hook with a remote file, changes the store, and renders again
 * with a local file and a higher download version. The new store must then be read from
 * `result.current`, because the earlier `store` variable still points to the old one.
 */
import { act, renderHook } from "@testing-library/react-native";
import { ContentType, lessonsType } from "@/core/enums";
import { playerProgress, playerStateChanged } from "../core";
import type { LessonInput } from "./initialState";
import { useLessonStore } from "./useLessonStore";

/**
 * The version number triggers the replacement. A new `uri` alone wouldn't, because the start key
 * contains the `uri` just for test slides.
 */
const sourceOf = (
  uri: string,
  lessonDownloadStatusVersion: number,
  fileType: ContentType = ContentType.ENCRYPTED_VIDEO,
) => ({
  ...({
    slideData: [{ uri, fileType, slideState: 4 }],
    lessonData: { lessonId: 88, schoolId: 7, lessonType: lessonsType.VIDEO },
    lessonBookmarkData: {},
  } as unknown as LessonInput),
  lessonDownloadStatusVersion,
});

test.each(["playing", "paused"] as const)(
  "continues a %s video at the same position when its download is complete",
  (state) => {
    const { result, rerender } = renderHook((source: ReturnType<typeof sourceOf>) => useLessonStore(source), {
      initialProps: sourceOf("https://c.test/a.mpd", 0),
    });
    const { store } = result.current;
    store.dispatch(playerStateChanged(0, state));
    store.dispatch(playerProgress(0, { currentTime: 12 }));
    rerender(sourceOf("file:///phone/a.mpd", 1));
    const { slideInfo, playerState } = result.current.store.getState();
    expect([slideInfo[0].uri, playerState[0].currentTime]).toEqual(["file:///phone/a.mpd", 12]);
    // `reopen` dispatches "playing" only if the old store was playing, so a paused video comes
    // back as idle.
    expect(playerState[0].state).toBe(state === "playing" ? "playing" : "idle");
  },
);

test("switches to the downloaded document only after the learner has closed it", () => {
  const pdf = (uri: string, files: number) => sourceOf(uri, files, ContentType.ENCRYPTED_PDF);
  const { result, rerender } = renderHook((source: ReturnType<typeof sourceOf>) => useLessonStore(source), {
    initialProps: pdf("https://c.test/a.epdf", 0),
  });
  const { store } = result.current;
  act(() => void store.dispatch(playerStateChanged(0, "playing")));
  rerender(pdf("file:///phone/a.pdf", 1));
  // An open document blocks the replacement, so the store is the same and still counts as ready
  // despite the new version.
  expect(result.current).toEqual({ store, isReady: true });
  act(() => void store.dispatch(playerProgress(0, { currentTime: 7 })));
  // Closing the document changes the subscribed value in the hook. It renders again, finds version
  // 0 instead of 1, and reopens at position 7.
  act(() => void store.dispatch(playerStateChanged(0, "idle")));
  const { slideInfo, playerState } = result.current.store.getState();
  expect([slideInfo[0].uri, playerState[0].currentTime]).toEqual(["file:///phone/a.pdf", 7]);
});
