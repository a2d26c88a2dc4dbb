/*
 * Checks that the controls over a playing video stay for screen reader users and disappear for
 * others. The test runs the real overlay with a real store, and replaces only the clock and the
 * answer of the system.
 */
import { act, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Text } from "react-native";
import { ContentType } from "@/core/enums";
import { ControlsOverlay } from "../controls";
import { createPlayerStore, PlayerStoreProvider, playerProgress, playerStateChanged } from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";

const lesson = {
  slideData: [{ uri: "https://c.test/a.mpd", fileType: ContentType.UNENCRYPTED_VIDEO, slideState: 4 }],
  lessonData: { lessonId: 88 },
  lessonBookmarkData: {},
} as unknown as LessonInput;

afterEach(() => jest.useRealTimers());

test.each([
  ["keeps the controls of a playing video visible for screen readers", true],
  ["hides the controls of a playing video without a screen reader", false],
])("%s", async (_, isReadAloud) => {
  // The fake clock must be in place before rendering, so that the timers of the overlay use it.
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(isReadAloud);
  const store = createPlayerStore(buildPlayerState(lesson, 0));
  store.dispatch(playerStateChanged(0, "playing"));
  // Progress without buffering makes the video count as really running.
  store.dispatch(playerProgress(0, { currentTime: 1, playableDuration: 9, buffering: false }));
  render(
    <PlayerStoreProvider store={store}>
      <ControlsOverlay style={{}}>
        <Text>Pause</Text>
      </ControlsOverlay>
    </PlayerStoreProvider>,
  );
  // The asynchronous variant also lets promises settle between timers, which the screen reader
  // answer needs.
  await act(async () => void (await jest.advanceTimersByTimeAsync(10_000)));
  expect(screen.queryAllByText("Pause")).toHaveLength(isReadAloud ? 1 : 0);
});
