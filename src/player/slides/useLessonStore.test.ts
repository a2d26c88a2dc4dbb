import { renderHook } from "@testing-library/react-native";
import { ContentType, lessonsType } from "@/ui-mobile/enums";
import { playerProgress, playerStateChanged } from "../core";
import type { LessonInput } from "./initialState";
import { useLessonStore } from "./useLessonStore";

const sourceOf = (uri: string, lessonDownloadStatusVersion: number) => ({
  ...({
    slideData: [{ uri, fileType: ContentType.ENCRYPTED_VIDEO, slideState: 4 }],
    lessonData: { lessonId: 88, schoolId: 7, lessonType: lessonsType.VIDEO },
    lessonBookmarkData: {},
  } as unknown as LessonInput),
  lessonDownloadStatusVersion,
});

test.each(["playing", "paused"] as const)(
  "a %s film goes over to its downloaded files where it is",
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
    expect(playerState[0].state).toBe(state === "playing" ? "playing" : "idle");
  },
);
