import {
  createDownloadTask,
  getExistingDownloadTasks,
  setConfig,
} from "@kesha-antonov/react-native-background-downloader";
import { network } from "../network";
import type { Transfer, TransferHandlers, Transfers } from "./contract";
import { CUT_OFF, NO_INTERNET, OTHERS, STORAGE_FULL, type TransferFailure } from "./failures";

export type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";

type Task = ReturnType<typeof createDownloadTask>;

const ignore = () => undefined;
const unheard: TransferHandlers = { onProgress: ignore, onDone: ignore, onError: ignore };

/** Error codes of the system's own download service, which only some phones use. */
const INSUFFICIENT_SPACE = 1006;
const CONNECTION_LOST = 1004;
/** The library's code for any exception. Only the error message tells what went wrong. */
const EXCEPTION = -1;

function codeOf({ error, errorCode }: { error: string; errorCode: number }): TransferFailure {
  if (errorCode === INSUFFICIENT_SPACE || /ENOSPC|no space left/i.test(error)) return STORAGE_FULL;
  if (errorCode === CONNECTION_LOST) return NO_INTERNET;
  if (errorCode !== EXCEPTION || /EACCES|EIO|ENOENT|EROFS|open failed|download service/.test(error))
    return OTHERS;
  return /unexpected end of stream/i.test(error) ? CUT_OFF : NO_INTERNET;
}

/**
 * Returns the length of a finished file. The announced length is correct, because the library reports an
 * error if fewer bytes arrive.
 */
const lengthOf = ({ bytesDownloaded, bytesTotal }: { bytesDownloaded: number; bytesTotal: number }) =>
  bytesTotal > 0 ? bytesTotal : bytesDownloaded;

const underWay = new Map<string, Task>();
/** The task that sent the last event. Only one task runs at a time. */
let running: Task | undefined;
let silence: ReturnType<typeof setTimeout> | undefined;
let heardAt = 0;
let isNetworkFollowed = false;

/** How long the library waits for data from a server. */
const READ_TIMEOUT_MS = 30_000;
/** Longer than the library's read timeout, so a task without events for this long has stalled. */
const LONGEST_SILENCE_MS = 90_000;
/** Bytes between two progress events. Even a slow network loads this much before a task counts as stalled. */
const LEAST_NEWS = 65_536;

const isUnderWay = (task: Task) => underWay.get(task.id) === task;

/**
 * If no data arrives for 30 seconds, for example in a tunnel, the library stops the download without an event, because
 * `ResumableDownloader.kt` mistakes its own read timeout for a cancellation. Pausing and resuming the task continues
 * the download where it stopped.
 */
const takeUp = (task: Task) =>
  void task.pause().then(() => (isUnderWay(task) ? task.resume() : undefined), ignore);

function takeUpAll(): void {
  for (const task of underWay.values()) takeUp(task);
  listen();
}

function listen(): void {
  clearTimeout(silence);
  heardAt = Date.now();
  if (underWay.size) silence = setTimeout(takeUpAll, LONGEST_SILENCE_MS);
}

/**
 * Resumes stalled downloads when the network is connected again. Unlike timers, network events also reach the
 * app while it is in the background.
 */
function followNetwork(): void {
  if (isNetworkFollowed) return;
  isNetworkFollowed = true;
  network.subscribe(({ isConnected }) => {
    if (isConnected && Date.now() - heardAt > READ_TIMEOUT_MS) takeUpAll();
  });
}

function hear(task: Task): void {
  running = task;
  listen();
}

function end(task: Task): void {
  underWay.delete(task.id);
  listen();
}

function follow(task: Task, handlers: TransferHandlers): void {
  underWay.set(task.id, task);
  listen();
  followNetwork();
  task
    .begin(({ expectedBytes }) => {
      // Only one task runs at a time. If this task begins while `running` hasn't ended, the library has given
      // up the older task without an event, so the older task is resumed here. The timer in `listen` isn't
      // enough, because timers don't run in the background.
      if (running && running !== task && isUnderWay(running)) takeUp(running);
      hear(task);
      handlers.onBegin?.(expectedBytes);
    })
    .progress(({ bytesDownloaded, bytesTotal }) => {
      hear(task);
      if (bytesTotal > 0) handlers.onProgress(bytesDownloaded / bytesTotal);
    })
    .done((outcome) => {
      end(task);
      handlers.onDone(lengthOf(outcome));
    })
    .error((failure) => {
      end(task);
      handlers.onError(codeOf(failure));
    });
}

function stop(task: Task): Promise<void> {
  follow(task, unheard);
  end(task);
  return task.stop().catch(ignore);
}

const transferOf = (task: Task): Transfer => ({
  id: task.id,
  follow: (handlers) => {
    follow(task, handlers);
    if (task.bytesTotal > 0) handlers.onBegin?.(task.bytesTotal);
    if (task.state === "DONE") {
      end(task);
      handlers.onDone(lengthOf(task));
    }
    if (task.state === "PAUSED") void task.resume();
  },
  stop: () => void stop(task),
});

export const transfers: Transfers = {
  start: ({ id, url, destination }, handlers) => {
    setConfig({ maxParallelDownloads: 1, progressMinBytes: LEAST_NEWS });
    // Requests an uncompressed response. For a compressed one, the server would not announce the length of the file.
    const headers = { "Accept-Encoding": "identity" };
    const task = createDownloadTask({ id, url, destination, headers });
    follow(task, handlers);
    task.start();
    return transferOf(task);
  },
  getSurviving: async () => (await getExistingDownloadTasks()).map(transferOf),
  // Stops the newest task first, because the next task in the queue starts as soon as the running one has ended.
  stopAll: async () => void (await Promise.all([...underWay.values()].reverse().map(stop))),
};
