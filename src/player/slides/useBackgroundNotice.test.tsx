/*
 * Follows one video through two trips to the background, first idle and then playing, and checks
 * when the lock screen notice appears and goes. The app phases are sent by hand through the
 * captured listener, and the notice itself is mocked.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ContentType } from "@/core/enums";
import { type AppPhase, appState } from "@/platform/app-state";
import { nowPlaying } from "@/platform/now-playing";
import { createPlayerStore, type LessonData, PlayerStoreProvider, playerStateChanged } from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";
import { useBackgroundNotice } from "./useBackgroundNotice";

test("shows the video on the lock screen as paused while the app is in the background", async () => {
  let tell: (phase: AppPhase) => void = () => undefined;
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    // Keeps the listener of the hook, so that the test can act as the system.
    tell = listener;
    return () => undefined;
  });
  const show = jest.spyOn(nowPlaying, "show").mockImplementation();
  const hide = jest.spyOn(nowPlaying, "hide").mockImplementation();
  const lessonData = { lessonId: 88, lessonTitle: "Tides" } as unknown as LessonData;
  const slideData = [{ uri: "https://c.test/a.mpd", fileType: ContentType.ENCRYPTED_VIDEO, slideState: 4 }];
  const lesson = { slideData, lessonData, lessonBookmarkData: {} } as unknown as LessonInput;
  const store = createPlayerStore(buildPlayerState(lesson, 0));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <PlayerStoreProvider store={store}>{children}</PlayerStoreProvider>
  );
  await renderHook(() => useBackgroundNotice(lessonData), { wrapper });
  tell("background");
  tell("active");
  // An idle video shows no notice, and without a notice there is nothing to hide on return.
  expect([show.mock.calls, hide.mock.calls]).toEqual([[], []]);

  // The hook reads the store when the phase changes, so this needs no new rendering.
  store.dispatch(playerStateChanged(store.getState().sliderState.current_slide, "playing"));
  tell("background");
  // The lesson has no author, so the artist becomes a single space.
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({ title: "Tides", artist: " ", isPlaying: false }),
  );
  tell("active");
  expect(hide).toHaveBeenCalledTimes(1);
});
