import type { DownloadOrder, RunningDownload } from "./contract";
import { openFile } from "./privateFolder.web";

/** As long as the phone waits for a server's next word. */
const LONGEST_SILENCE = 60_000;

/** Lets a stream through and reports how much of it came. */
const counter = (report: (bytes: number) => void) => {
  let bytes = 0;
  return new TransformStream<Uint8Array, Uint8Array>({
    transform: (piece, controller) => {
      bytes += piece.length;
      report(bytes);
      controller.enqueue(piece);
    },
  });
};

export function startDownload({ url, path, onProgress }: DownloadOrder): RunningDownload {
  const controller = new AbortController();
  const { signal } = controller;
  const giveUp = () => controller.abort();
  let silence = setTimeout(giveUp, LONGEST_SILENCE);

  async function run() {
    const answer = await fetch(url, { signal });
    const headers = Object.fromEntries(answer.headers);
    const total = Number(headers["content-length"] ?? -1);
    let received = 0;
    const target = await (await openFile(path, { create: true })).createWritable();
    const counted = counter((bytes) => {
      received = bytes;
      clearTimeout(silence);
      silence = setTimeout(giveUp, LONGEST_SILENCE);
      onProgress(bytes, total);
    });
    await (answer.body ?? new Blob().stream()).pipeThrough(counted).pipeTo(target, { signal });
    // The browser refuses an answer that ends early. Another length is that of a packed answer, which it doesn't tell.
    if (received !== total) delete headers["content-length"];
    return { status: answer.status, headers };
  }

  const result = run()
    .catch((error) => {
      throw signal.aborted ? new Error("canceled") : error;
    })
    .finally(() => clearTimeout(silence));
  return { result, cancel: giveUp };
}
