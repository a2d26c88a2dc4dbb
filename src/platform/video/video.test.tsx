import { act, render, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import system from "react-native-video/lib/specs/NativeVideoManager";
import { SoundStage, type VideoHandle, VideoPlayer, type VideoProps } from ".";

// The mocked native methods of `VideoManagerModule.kt`. The app controls the player with them, because they
// also work in the background, where React Native applies no changed props.
const calls = jest.mocked(system);
const player = () => screen.UNSAFE_queryAllByType("RCTVideo" as never).at(0);
const orders = () =>
  [
    calls.setSourceCmd.mock.calls.map(([, source]) => (source as { uri?: string } | undefined)?.uri),
    calls.setPlayerPauseStateCmd.mock.calls.map(([, isPaused]) => isPaused),
  ] as const;
const sound = (uri: string, more: Partial<VideoProps> = {}) => (
  <SoundStage>
    <VideoPlayer key={uri} uri={uri} isPlaying playsInBackground isAudioOnly {...more} />
  </SoundStage>
);
const nothing = <SoundStage>{null}</SoundStage>;

beforeEach(() => jest.clearAllMocks());

test("the player is paused and resumed by its methods, not by props", async () => {
  await render(sound("https://c.test/a"));
  expect([player()?.props.paused, orders()]).toEqual([false, [[], []]]);
  await screen.rerender(sound("https://c.test/a", { isPlaying: false }));
  await screen.rerender(sound("https://c.test/a"));
  expect(orders()).toEqual([[], [true, false]]);
});

test("the next sound reuses the player, which has released the previous one", async () => {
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
  // If the `src` prop changed, the video would restart from the beginning when the app returns to the foreground.
  expect(player()?.props.src).toBe(first);
  await act(async () => player()?.props.onVideoLoad({ nativeEvent: { duration: 60, videoTracks: [] } }));
  handle.current?.seek(30);
  expect([onLoad.mock.calls, calls.seekCmd.mock.calls]).toEqual([
    [[{ duration: 60, tracks: [] }]],
    [[7, 30, 0]],
  ]);
});

test("a player is removed after an error", async () => {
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

// Sends an event to the player, with a name and contents as in `VideoEventEmitter.kt`.
const tell = (name: string, nativeEvent: object = {}) =>
  act(async () => player()?.props[name]({ nativeEvent }));
const film = (more: Partial<VideoProps>) => <VideoPlayer uri="https://c.test/a" isPlaying {...more} />;

test("playback pauses for a call or unplugged headphones, and only continues after a call", async () => {
  AppState.currentState = "active";
  const heard: boolean[] = [];
  const show = (isPlaying: boolean) => film({ isPlaying, onInterruption: (isOn) => void heard.push(isOn) });
  const since = () => heard.splice(0);
  await render(show(true));
  await tell("onVideoAudioBecomingNoisy");
  expect(since()).toEqual([false]);
  await screen.rerender(show(false));
  await tell("onAudioFocusChanged", { hasAudioFocus: true });
  expect(since()).toEqual([]);

  await screen.rerender(show(true));
  await tell("onAudioFocusChanged", { hasAudioFocus: false });
  await screen.rerender(show(false));
  await tell("onAudioFocusChanged", { hasAudioFocus: true });
  expect(since()).toEqual([false, true]);

  // The app went to the background during the call, so the video must stay paused.
  await screen.rerender(show(true));
  await tell("onAudioFocusChanged", { hasAudioFocus: false });
  await screen.rerender(show(false));
  AppState.currentState = "background";
  await tell("onAudioFocusChanged", { hasAudioFocus: true });
  expect(since()).toEqual([false]);

  // The learner had paused the video before the call.
  await tell("onAudioFocusChanged", { hasAudioFocus: false });
  await tell("onAudioFocusChanged", { hasAudioFocus: true });
  expect(since()).toEqual([]);
});

test("a video is retried ten times at the same position before an error is reported", async () => {
  const [onError, onLoad] = [jest.fn(), jest.fn()];
  const errorString = "ExoPlaybackException: ERROR_CODE_IO_NETWORK_CONNECTION_FAILED";
  const error = { errorString, errorException: "Source error", errorCode: "22001", errorStackTrace: "" };
  await render(film({ onError, onLoad }));
  await tell("onVideoLoad", { duration: 600, videoTracks: [] });
  await tell("onVideoProgress", { currentTime: 61.5, playableDuration: 62, seekableDuration: 600 });
  for (let count = 0; count < 10; count++) {
    await tell("onVideoError", { error });
    await tell("onVideoLoad", { duration: 600, videoTracks: [] });
  }
  const places = calls.setSourceCmd.mock.calls.map(
    ([, source]) => (source as { startPosition?: number } | undefined)?.startPosition,
  );
  expect(places).toEqual(Array(10).fill([undefined, 61_500]).flat());
  expect([onError.mock.calls.length, onLoad.mock.calls.length]).toEqual([0, 1]);
  await tell("onVideoError", { error });
  expect(onError).toHaveBeenCalledTimes(1);
});

test("a video that gets no data is restarted at the same position, but not while data still arrives", async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await render(film({}));
  await tell("onVideoProgress", { currentTime: 61.5, playableDuration: 62, seekableDuration: 600 });
  await tell("onVideoBuffer", { isBuffering: true });
  await pass(50_000);
  await tell("onVideoBandwidthUpdate", { bitrate: 9000 });
  await pass(50_000);
  expect(calls.setSourceCmd).not.toHaveBeenCalled();
  await pass(20_000);
  expect(calls.setSourceCmd.mock.calls.at(-1)?.[1]).toMatchObject({ startPosition: 61_500 });
  await tell("onVideoBuffer", { isBuffering: false });
  await pass(200_000);
  expect(calls.setSourceCmd).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test("a video whose URL has expired reports the error immediately", async () => {
  const onError = jest.fn();
  const errorString = "ExoPlaybackException: ERROR_CODE_IO_BAD_HTTP_STATUS";
  const error = { errorString, errorException: "Source error", errorCode: "22004", errorStackTrace: "" };
  await render(film({ onError }));
  await tell("onVideoProgress", { currentTime: 61.5, playableDuration: 62, seekableDuration: 600 });
  await tell("onVideoError", { error });
  expect([onError.mock.calls.length, calls.setSourceCmd.mock.calls]).toEqual([1, []]);
});

// `ReactExoplayerLoadErrorHandlingPolicy.kt` retries refused requests for over two minutes before it reports
// an error. So the app itself asks the server for the status.
test.each([
  [403, {}, ["Source error: Response code: 403"]],
  [404, {}, ["Source error: Response code: 404"]],
  [206, {}, []],
  [404, { isLive: true }, []],
])("a video that hasn't started and whose server responds with %i, %j", async (status, more, told) => {
  jest.useFakeTimers();
  const ask = jest.spyOn(globalThis, "fetch").mockResolvedValue({ status } as Response);
  const onError = jest.fn();
  await render(film({ onError, ...more }));
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(onError.mock.calls.map(([{ errorException }]) => errorException)).toEqual(told);
  expect(ask).toHaveBeenCalledTimes("isLive" in more ? 0 : 1);
  ask.mockRestore();
  jest.useRealTimers();
});

test("a video that has started sends no request for its status", async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(globalThis, "fetch");
  await render(film({}));
  await tell("onVideoLoad", { duration: 600, videoTracks: [] });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(ask).not.toHaveBeenCalled();
  jest.useRealTimers();
});

// If the system refuses the audio focus during a call, `setPlayWhenReady` in `ReactExoplayerView.java` does
// nothing. So the app calls it repeatedly.
test("a video that starts during a call is resumed until it plays", async () => {
  jest.useFakeTimers();
  const pass = () => act(() => jest.advanceTimersByTimeAsync(10_000));
  AppState.currentState = "active";
  await render(film({}));
  await tell("onVideoLoad", { duration: 600, videoTracks: [] });
  await pass();
  const [, tries] = orders();
  expect([tries.length > 2, new Set(tries)]).toEqual([true, new Set([false])]);
  await tell("onVideoPlaybackStateChanged", { isPlaying: true, isSeeking: false });
  await pass();
  expect(orders()[1]).toEqual(tries);

  // The library itself pauses a video when the app goes to the background.
  AppState.currentState = "background";
  await tell("onVideoPlaybackStateChanged", { isPlaying: false, isSeeking: false });
  await pass();
  expect(orders()[1]).toEqual(tries);
  jest.useRealTimers();
});

test("an unknown duration is reported as 0", async () => {
  // The value of `C.TIME_UNSET` in seconds, which the player reports for an unknown duration. The player never
  // reports a current time above the duration, so the current time has the same value.
  const unknown = -9223372036854776;
  const [onLoad, onProgress] = [jest.fn(), jest.fn()];
  await render(film({ onLoad, onProgress }));
  await tell("onVideoLoad", { duration: unknown, videoTracks: [] });
  await tell("onVideoProgress", { currentTime: unknown, playableDuration: 0, seekableDuration: unknown });
  expect([onLoad.mock.calls[0][0].duration, onProgress.mock.calls[0][0]]).toEqual([
    0,
    { currentTime: 0, playableDuration: 0, seekableDuration: 0 },
  ]);
});
