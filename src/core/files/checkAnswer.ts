import { withoutQuery } from "@/core/log";
import { getFileSize } from "./storage";

interface Answer {
  status: number;
  headers: Record<string, string>;
}

/** Fails unless the whole file came. A packed answer announces the length of what was sent, not of the file. */
export async function checkAnswer({ status, headers }: Answer, url: string, path: string): Promise<void> {
  const failure = `DownloadFailed:${withoutQuery(url)}`;
  if (status !== 200) throw new Error(failure);
  const length = headers["content-length"];
  if (!length || headers["content-encoding"] || headers["transfer-encoding"]) return;
  const size = await getFileSize(path);
  if (!size) throw new Error(failure);
  if (size !== Number.parseInt(length, 10)) throw new Error(`${failure}, content length mismatch`);
}
