import type { DownloadOrder, RunningDownload } from "./contract";
import { openFile } from "./privateFolder.web";

/** As long as the phone waits for a server's next word. */
const LONGEST_SILENCE = 60_000;

/** Pieces are written in heaps of so many bytes: a write takes as long as the arrival of many pieces. */
const HEAP = 4e6;

/** Gathers a stream's pieces and reports how much has come. */
function gather(report: (bytes: number) => void) {
  let bytes = 0;
  let written = 0;
  let heap: Uint8Array<ArrayBuffer>[] = [];
  const pass = (controller: TransformStreamDefaultController<Blob>) => {
    controller.enqueue(new Blob(heap));
    heap = [];
    written = bytes;
  };
  return new TransformStream<Uint8Array<ArrayBuffer>, Blob>({
    transform: (piece, controller) => {
      heap.push(piece);
      bytes += piece.length;
      report(bytes);
      if (bytes - written >= HEAP) pass(controller);
    },
    flush: pass,
  });
}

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
    const gathered = gather((bytes) => {
      received = bytes;
      clearTimeout(silence);
      silence = setTimeout(giveUp, LONGEST_SILENCE);
      onProgress(bytes, total);
    });
    await (answer.body ?? new Blob().stream()).pipeThrough(gathered).pipeTo(target, { signal });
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
