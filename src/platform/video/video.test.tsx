import { act, render, screen } from "@testing-library/react-native";
import system from "react-native-video/lib/specs/NativeVideoManager";
import { SoundStage, type VideoHandle, VideoPlayer, type VideoProps } from ".";

// The library's own code runs, down to the calls that its `VideoManagerModule.kt` takes. They reach a view that is there,
// by its tag; nothing that is drawn does while the app is in the background.
const calls = jest.mocked(system);
const player = () => screen.UNSAFE_queryAllByType("RCTVideo" as never).at(0);
const orders = () => [
  calls.setSourceCmd.mock.calls.map(([, source]) => (source as { uri?: string } | undefined)?.uri),
  calls.setPlayerPauseStateCmd.mock.calls.map(([, isPaused]) => isPaused),
];
const sound = (uri: string, more: Partial<VideoProps> = {}) => (
  <SoundStage>
    <VideoPlayer key={uri} uri={uri} isPlaying playsInBackground isAudioOnly {...more} />
  </SoundStage>
);
const nothing = <SoundStage>{null}</SoundStage>;

beforeEach(() => jest.clearAllMocks());

test("pause and play reach the player by its own calls", async () => {
  await render(sound("https://c.test/a"));
  expect([player()?.props.paused, orders()]).toEqual([false, [[], []]]);
  await screen.rerender(sound("https://c.test/a", { isPlaying: false }));
  await screen.rerender(sound("https://c.test/a"));
  expect(orders()).toEqual([[], [true, false]]);
});

test("the next sound takes over the player, which lets go of the one before", async () => {
  const onLoad = jest.fn();
  const handle: { current: VideoHandle | null } = { current: null };
  await render(sound("https://c.test/a"));
  const first = player()?.props.src;
  await screen.rerender(nothing);
  expect(orders()).toEqual([[undefined], [true]]);
  await screen.rerender(sound("https://c.test/b", { onLoad, ref: handle }));
  expect(orders()).toEqual([
    [undefined, "https://c.test/b"],
    [true, false],
  ]);
  // Drawn once more when the app comes back, it would begin from its start.
  expect(player()?.props.src).toBe(first);
  await act(async () => player()?.props.onVideoLoad({ nativeEvent: { duration: 60, videoTracks: [] } }));
  handle.current?.seek(30);
  expect([onLoad.mock.calls, calls.seekCmd.mock.calls]).toEqual([
    [[{ duration: 60, tracks: [] }]],
    [[7, 30, 0]],
  ]);
});

test("a player that failed gives way to a new one", async () => {
  const onError = jest.fn();
  await render(sound("https://c.test/a", { onError }));
  const error = {
    errorString: "ERROR_CODE_IO_UNSPECIFIED",
    errorException: "Source error",
    errorStackTrace: "",
  };
  await act(async () => player()?.props.onVideoError({ nativeEvent: { error } }));
  expect(onError).toHaveBeenCalledTimes(1);
  await screen.rerender(nothing);
  expect(player()).toBeUndefined();
});
