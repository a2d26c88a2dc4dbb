import {
  createDownloadTask,
  getExistingDownloadTasks,
  setConfig,
} from "@kesha-antonov/react-native-background-downloader";
import type { Transfer, TransferHandlers, Transfers } from "./contract";
import { CUT_OFF, NO_INTERNET, OTHERS, STORAGE_FULL, type TransferFailure } from "./failures";

export type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";

type Task = ReturnType<typeof createDownloadTask>;

/** What the system's own download service reports, on a phone that insists on it. */
const INSUFFICIENT_SPACE = 1006;
const CONNECTION_LOST = 1004;
/** An exception of which only the message tells. Other codes are the server's status. */
const EXCEPTION = -1;

function codeOf({ error, errorCode }: { error: string; errorCode: number }): TransferFailure {
  if (errorCode === INSUFFICIENT_SPACE || /ENOSPC|no space left/i.test(error)) return STORAGE_FULL;
  if (errorCode === CONNECTION_LOST) return NO_INTERNET;
  if (errorCode !== EXCEPTION || /EACCES|ENOENT|EROFS|open failed|download service/.test(error))
    return OTHERS;
  return /unexpected end of stream/i.test(error) ? CUT_OFF : NO_INTERNET;
}

/** What came is the whole: the library fails where less did than was announced. */
const lengthOf = ({ bytesDownloaded, bytesTotal }: { bytesDownloaded: number; bytesTotal: number }) =>
  bytesTotal > 0 ? bytesTotal : bytesDownloaded;

const silence: TransferHandlers = { onProgress: () => {}, onDone: () => {}, onError: () => {} };

function follow(task: Task, handlers: TransferHandlers): void {
  task
    .begin(({ expectedBytes }) => handlers.onBegin?.(expectedBytes))
    .progress(({ bytesDownloaded, bytesTotal }) => {
      if (bytesTotal > 0) handlers.onProgress(bytesDownloaded / bytesTotal);
    })
    .done((outcome) => handlers.onDone(lengthOf(outcome)))
    .error((failure) => handlers.onError(codeOf(failure)));
}

const transferOf = (task: Task): Transfer => ({
  id: task.id,
  follow: (handlers) => {
    follow(task, handlers);
    if (task.bytesTotal > 0) handlers.onBegin?.(task.bytesTotal);
    if (task.state === "DONE") handlers.onDone(lengthOf(task));
    if (task.state === "PAUSED") void task.resume();
  },
  stop: () => {
    follow(task, silence);
    void task.stop().catch(() => undefined);
  },
});

export const transfers: Transfers = {
  start: ({ id, url, destination }, handlers) => {
    setConfig({ maxParallelDownloads: 1 });
    // The length of a packed answer isn't the file's.
    const headers = { "Accept-Encoding": "identity" };
    const task = createDownloadTask({ id, url, destination, headers });
    follow(task, handlers);
    task.start();
    return transferOf(task);
  },
  getSurviving: async () => (await getExistingDownloadTasks()).map(transferOf),
};
