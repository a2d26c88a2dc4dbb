/*
 * Plays the native side of the downloader: the tests start transfers, send made-up events with
 * `tell`, then check what the handlers heard and which native methods were called. The tested
 * module keeps its open transfers and its timer from one test to the next, so a transfer that a
 * test leaves open can affect later ones. Some tests also clear the recorded calls at their end,
 * because a later test compares the complete list.
 */
import { DeviceEventEmitter, NativeModules } from "react-native";
import { transfers } from ".";

// The library's own JavaScript runs. This mock replaces its module `RNBackgroundDownloaderModuleImpl.kt`.
const native = {
  getConstants: () => ({
    TaskRunning: 0,
    TaskSuspended: 1,
    TaskCanceling: 2,
    TaskCompleted: 3,
    documents: "/",
  }),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  setMaxParallelDownloads: jest.fn(),
  download: jest.fn(),
  stopTask: jest.fn(async () => undefined),
  pauseTask: jest.fn(async () => undefined),
  resumeTask: jest.fn(async () => undefined),
  getExistingDownloadTasks: jest.fn(),
};
NativeModules.RNBackgroundDownloader = native;
// A network state in the format of `ConnectivityReceiver.java`.
const wifi = { type: "wifi", isConnected: true, isInternetReachable: true, details: {} };
const netInfo = { configure: jest.fn(), addListener: jest.fn(), removeListeners: jest.fn() };
// Asked for the current state, this module answers that the phone is online. A test simulates a
// lost network with an event.
Object.defineProperty(NativeModules, "RNCNetInfo", {
  value: { ...netInfo, getCurrentState: async () => wifi },
});
/** Sends an event in the format of `DownloadEventEmitter.kt` and `ProgressReporter.kt`. */
const tell = (event: string, content: object) => DeviceEventEmitter.emit(event, content);

const listener = () => ({ onBegin: jest.fn(), onProgress: jest.fn(), onDone: jest.fn(), onError: jest.fn() });
const order = { id: "a", url: "https://c.test/a", destination: "/phone/a.part" };
/**
 * Reuses the id "a". Open transfers are stored by id, so a new one replaces a transfer that an
 * earlier test left open.
 */
const begin = () => {
  const heard = listener();
  return { heard, transfer: transfers.start(order, heard) };
};

// With code -1 only the message decides, and an unrecognized message counts as a lost connection
// (1), as for the unresolved host. Other codes give 100, except 1006 and 1004.
test.each([
  [-1, "write failed: ENOSPC (No space left on device)", 0],
  [-1, 'Unable to resolve host "c.test"', 1],
  [-1, "unexpected end of stream", 5],
  [-1, "/card/a.part: open failed: EACCES (Permission denied)", 100],
  [-1, "write failed: EIO (I/O error)", 100],
  [-1, "Could not start the download service", 100],
  [404, "HTTP error: 404", 100],
  // An HTTP status must not be mistaken for one of the app's own codes.
  [3, "HTTP error: 3", 100],
  // Only phones that use the system's own download service report these codes.
  [1006, "ERROR_INSUFFICIENT_SPACE", 0],
  [1004, "ERROR_HTTP_DATA_ERROR", 1],
])("the error %i, %s, is reported as %i", (errorCode, error, code) => {
  const { heard } = begin();
  tell("downloadFailed", { id: "a", errorCode, error });
  expect(heard.onError).toHaveBeenCalledWith(code);
});

test("files are downloaded one after the other, on every kind of network", () => {
  begin();
  expect(native.setMaxParallelDownloads).toHaveBeenCalledWith(1);
  // `start` sets neither of these options, so the values come from the library's defaults.
  const wishes = { isAllowedOverMetered: true, isAllowedOverRoaming: true };
  expect(native.download).toHaveBeenCalledWith(expect.objectContaining({ ...order, ...wishes }));
});

test.each([
  ["announced", 400],
  ["of unknown length", -1],
])("a file %s is reported with the number of received bytes", (_name, bytesTotal) => {
  // With 400 announced bytes, 100 received ones give 100 / 400 = 0.25. With -1 no fraction can be
  // calculated, so `onProgress` isn't called, and the final length comes from `bytesDownloaded`.
  const { heard } = begin();
  tell("downloadBegin", { id: "a", headers: {}, expectedBytes: bytesTotal });
  tell("downloadProgress", [{ id: "a", bytesDownloaded: 100, bytesTotal }]);
  tell("downloadComplete", { id: "a", location: order.destination, bytesDownloaded: 400, bytesTotal });
  expect(heard.onProgress.mock.calls).toEqual(bytesTotal > 0 ? [[0.25]] : []);
  expect([heard.onBegin.mock.calls, heard.onDone.mock.calls]).toEqual([[[bytesTotal]], [[400]]]);
});

test("new handlers get the earlier events of a transfer, and a stopped transfer sends no events", () => {
  const { transfer } = begin();
  const late = listener();
  tell("downloadBegin", { id: "a", headers: {}, expectedBytes: 400 });
  tell("downloadComplete", { id: "a", location: order.destination, bytesDownloaded: 400, bytesTotal: 400 });
  // The transfer is already done, so `follow` has to call both handlers itself instead of waiting
  // for native events.
  transfer.follow(late);
  expect([late.onBegin.mock.calls, late.onDone.mock.calls]).toEqual([[[400]], [[400]]]);

  const { heard, transfer: stopped } = begin();
  // `stop` first swaps in handlers that do nothing, so the failure sent next isn't passed on.
  stopped.stop();
  tell("downloadFailed", { id: "a", errorCode: -1, error: "Socket closed" });
  expect([heard.onError.mock.calls, native.stopTask.mock.calls]).toEqual([[], [["a"]]]);
});

test("a transfer that has stalled without an event is resumed", async () => {
  jest.useFakeTimers();
  const { transfer } = begin();
  tell("downloadBegin", { id: "a", headers: {}, expectedBytes: 400 });
  // The limit for silence is 90 seconds. The progress at 60 seconds restarts it, so nothing
  // happens by 120, and the timer fires at 150, within the third step.
  await jest.advanceTimersByTimeAsync(60_000);
  tell("downloadProgress", [{ id: "a", bytesDownloaded: 100, bytesTotal: 400 }]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(native.pauseTask).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect([native.pauseTask.mock.calls, native.resumeTask.mock.calls]).toEqual([[["a"]], [["a"]]]);
  // Timers don't run in the background, but the stalled download is resumed when the next download starts.
  const next = transfers.start({ ...order, id: "c" }, listener());
  tell("downloadBegin", { id: "c", headers: {}, expectedBytes: 400 });
  // Advancing by zero lets the promise of `pause` settle, because `resume` is only called after
  // that.
  await jest.advanceTimersByTimeAsync(0);
  expect(native.resumeTask.mock.calls).toEqual([["a"], ["a"]]);
  tell("downloadComplete", { id: "c", location: "", bytesDownloaded: 400, bytesTotal: 400 });
  tell("downloadProgress", [{ id: "a", bytesDownloaded: 200, bytesTotal: 400 }]);
  // Stopping both empties the list of open transfers, so no timer is set again and the next 300
  // seconds add no third pause.
  for (const one of [transfer, next]) one.stop();
  await jest.advanceTimersByTimeAsync(300_000);
  expect(native.pauseTask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
  native.resumeTask.mockClear();
});

test("a stalled transfer is resumed when the phone is online again, even if no timer runs", async () => {
  jest.useFakeTimers();
  const { transfer } = begin();
  tell("downloadBegin", { id: "a", headers: {}, expectedBytes: 400 });
  const lose = { ...wifi, type: "none", isConnected: false };
  // Each row holds the seconds that pass and the total of resumes afterwards. A silence of 20
  // seconds is within the read timeout of 30, but 20 + 11 = 31 exceeds it. Resuming restarts the
  // count, so the last 20 seconds change nothing.
  for (const [seconds, resumed] of [
    [20, 0],
    [11, 1],
    [20, 1],
  ]) {
    // Moves the clock without running the 90-second timer, so only the network event can cause a
    // resume.
    jest.setSystemTime(Date.now() + seconds * 1000);
    for (const state of [lose, wifi]) tell("netInfo.networkStatusDidChange", state);
    await jest.advanceTimersByTimeAsync(0);
    expect(native.resumeTask).toHaveBeenCalledTimes(resumed);
  }
  transfer.stop();
  jest.useRealTimers();
  native.resumeTask.mockClear();
});

test("all transfers are stopped from the newest to the oldest, so that none of them starts in between", async () => {
  native.stopTask.mockClear();
  for (const id of ["a", "c"]) transfers.start({ ...order, id }, listener());
  await transfers.stopAll();
  // If "a" were stopped first, the waiting "c" could start before its own stop.
  expect(native.stopTask.mock.calls).toEqual([["c"], ["a"]]);
});

test("a transfer that was interrupted by the end of the app is resumed", async () => {
  const [metadata, destination] = ["{}", order.destination];
  // State 1 is `TaskSuspended` in the constants above. `follow` resumes a paused transfer, which
  // would otherwise stay idle.
  native.getExistingDownloadTasks.mockResolvedValue([
    { id: "b", metadata, destination, state: 1, bytesDownloaded: 100, bytesTotal: 400 },
  ]);
  const [transfer] = await transfers.getSurviving();
  transfer.follow(listener());
  expect([transfer.id, native.resumeTask.mock.calls]).toEqual(["b", [["b"]]]);
});
