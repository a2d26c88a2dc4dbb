import type { DownloadOrder, RunningDownload } from "./contract";
import { openFile } from "./privateFolder.web";

/** If no data arrives for this long, the download fails, as on phones. */
const LONGEST_SILENCE = 60_000;

/** Number of bytes per write. Writing each small chunk by itself would slow down the download. */
const HEAP = 4e6;

/** Collects the chunks of a stream and reports the number of received bytes. */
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
    // The browser rejects incomplete responses. So if the number of received bytes differs from the `content-length`
    // header, the response was compressed, and the header contains the compressed length.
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
