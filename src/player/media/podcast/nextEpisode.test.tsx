/*
 * Renders a slider with one audio slide and drives it through the listener that the player
 * registers for lock screen buttons. The commands sent to the native video module are recorded, so
 * the test can tell a command to the mounted player from a new render. It plays, pauses, moves to
 * the next episode and finally closes the player.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import system from "react-native-video/lib/specs/NativeVideoManager";
import { ContentType, LessonPositionType } from "@/core/enums";
import { type AppStore, StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { network } from "@/platform/network";
import { nowPlaying, type PlayCommand } from "@/platform/now-playing";
import type { LessonData } from "../../core";
import { KvoSlider } from "../../slides";

beforeAll(loadPageTexts);

const nothing = () => undefined;
/**
 * Apart from `subscribe`, a name that the object lacks reads as a function that returns undefined,
 * so components can call the store without real data.
 */
const store = new Proxy({ subscribe: () => nothing } as unknown as AppStore, {
  get: (known, name) => Reflect.get(known, name) ?? nothing,
});
const slideOf = (lessonId: number) => ({
  uri: `https://c.test/${lessonId}.mpd`,
  fileType: ContentType.UNENCRYPTED_AUDIO,
  slideState: 4 as const,
  bookmarkFileName: "",
  serverFileId: 1,
});
/**
 * An intermediate position has a lesson after it. Without one, the "next" command wouldn't call
 * `onGoToNextLesson`.
 */
const lesson = {
  lessonTitle: "Tides",
  lessonChapters: [],
  lessonPosition: LessonPositionType.INTERMEDIATE_LESSON,
} as unknown as LessonData;

const episode = (lessonId: number, onGoToNextLesson: (lessonId: number) => void) => (
  <StoreProvider store={store}>
    <NavigationContainer>
      <KvoSlider
        slideData={[slideOf(lessonId)]}
        lessonData={{ ...lesson, lessonId }}
        lessonBookmarkData={{ notebookDataForPlayer: {}, bookmarkDataChanged: 0, isNotesEnabled: false }}
        callbacks={{ onGoToNextLesson }}
        dimensions={{ width: 360, height: 640 }}
        playerConfigurations={{ isPodcastPlayer: true, isAutoPlayEnabled: true, isEmbeddedPlayer: true }}
      />
    </NavigationContainer>
  </StoreProvider>
);

// In the background, a phone runs no timers and renders nothing. The app can then only call the player that is
// already mounted.
test("pauses from the lock screen and opens the next episode without timers or a new media player", async () => {
  // The test never advances these timers, so a step that waited for one would not happen and the
  // expectations below would fail.
  jest.useFakeTimers();
  for (const way of ["info", "log"] as const) jest.spyOn(console, way).mockImplementation();
  // Holds the listener that the lock screen hook subscribes, so that the test can press its
  // buttons.
  let press: (command: PlayCommand) => void = nothing;
  jest.spyOn(nowPlaying, "subscribe").mockImplementation((listener) => {
    press = listener;
    return nothing;
  });
  jest.spyOn(network, "subscribe").mockReturnValue(nothing);
  jest.spyOn(network, "getState").mockResolvedValue({ type: "wifi", isConnected: true });
  jest.spyOn(nowPlaying, "show").mockImplementation();
  jest.spyOn(nowPlaying, "hide").mockImplementation();
  const goOn = jest.fn();
  // Lets resolved promises and the React updates they cause finish, without needing a timer.
  const settle = () => act(async () => void (await Promise.resolve()));
  // Lists the addresses sent to the native player, then its pause flags, both in the order of the
  // calls.
  const orders = () => [
    jest.mocked(system.setSourceCmd).mock.calls.map(([, source]) => (source as { uri?: string })?.uri),
    jest.mocked(system.setPlayerPauseStateCmd).mock.calls.map(([, isPaused]) => isPaused),
  ];
  render(episode(1, goOn));
  await settle();
  const [player] = screen.UNSAFE_getAllByType("RCTVideo" as never);
  const { src, paused } = player.props;
  expect([src.uri, paused]).toEqual(["https://c.test/1.mpd", false]);
  // Drops the pause commands sent during mounting. The list of sources isn't cleared, so the empty
  // list below also shows that the first episode came through the `src` prop and not through a
  // command.
  jest.mocked(system.setPlayerPauseStateCmd).mockClear();
  await act(async () => press("pause"));
  await act(async () => press("play"));
  expect(orders()).toEqual([[], [true, false]]);

  await act(async () => press("next"));
  // The callback gets the lesson that is being left. The test then acts as the app and renders
  // lesson 2 itself.
  expect(goOn).toHaveBeenCalledWith(1);
  screen.rerender(episode(2, goOn));
  await settle();
  // The flags add up: the first true and false come from the two presses, the second pair from the
  // change of episode. The old source is emptied before the new one is set.
  expect(orders()).toEqual([
    [undefined, "https://c.test/2.mpd"],
    [true, false, true, false],
  ]);
  // The same object shows that the new address didn't reach the player through a render.
  expect(player.props.src).toBe(src);
  // `hide(true)` keeps the notification for the next episode. `hide()` removes it when the player is closed.
  const hidden = jest.mocked(nowPlaying.hide).mock.calls;
  // `splice(0)` also empties the recorded list, so the check after closing sees only later calls.
  expect(hidden.splice(0)).toEqual([[true]]);
  screen.unmount();
  // Closing also runs the cleanup that calls `hide(true)`, so the test looks for one call without
  // arguments and doesn't compare the whole list.
  expect(hidden).toContainEqual([]);
});
