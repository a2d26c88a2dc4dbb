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

/** What the system's own download service reports, on a phone that insists on it. */
const INSUFFICIENT_SPACE = 1006;
const CONNECTION_LOST = 1004;
/** An exception of which only the message tells. Other codes are the server's status. */
const EXCEPTION = -1;

function codeOf({ error, errorCode }: { error: string; errorCode: number }): TransferFailure {
  if (errorCode === INSUFFICIENT_SPACE || /ENOSPC|no space left/i.test(error)) return STORAGE_FULL;
  if (errorCode === CONNECTION_LOST) return NO_INTERNET;
  if (errorCode !== EXCEPTION || /EACCES|EIO|ENOENT|EROFS|open failed|download service/.test(error))
    return OTHERS;
  return /unexpected end of stream/i.test(error) ? CUT_OFF : NO_INTERNET;
}

/** What came is the whole: the library fails where less did than was announced. */
const lengthOf = ({ bytesDownloaded, bytesTotal }: { bytesDownloaded: number; bytesTotal: number }) =>
  bytesTotal > 0 ? bytesTotal : bytesDownloaded;

const underWay = new Map<string, Task>();
/** Who was heard last: one at a time runs. */
let running: Task | undefined;
let silence: ReturnType<typeof setTimeout> | undefined;
let heardAt = 0;
let isNetworkFollowed = false;

/** How long the library waits for a server. */
const READ_TIMEOUT_MS = 30_000;
/** Longer than that. */
const LONGEST_SILENCE_MS = 90_000;
/** Bytes of which it tells, few enough for a slow network to bring them in that time. */
const LEAST_NEWS = 65_536;

const isUnderWay = (task: Task) => underWay.get(task.id) === task;

/**
 * When a connection stands still for half a minute, as in a tunnel, the library gives it up without a word
 * (`ResumableDownloader.kt` takes the end of its own time limit for a wish to stop). It goes on where it stood.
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

/** No timer runs in the background, but the phone tells that it has a network again. */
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
      // In the background, too, one begins only when the one before has ended or was given up.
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
    // The length of a packed answer isn't the file's.
    const headers = { "Accept-Encoding": "identity" };
    const task = createDownloadTask({ id, url, destination, headers });
    follow(task, handlers);
    task.start();
    return transferOf(task);
  },
  getSurviving: async () => (await getExistingDownloadTasks()).map(transferOf),
  // The last comes first: one that waits begins as soon as the one before it has ended.
  stopAll: async () => void (await Promise.all([...underWay.values()].reverse().map(stop))),
};
