import { withoutQuery } from "@/core/log";
import { getFileSize } from "./storage";

interface Answer {
  status: number;
  headers: Record<string, string>;
}

/**
 * Throws unless the complete file has arrived. The size of compressed responses isn't checked, because their announced
 * length is that of the compressed data.
 */
export async function checkAnswer({ status, headers }: Answer, url: string, path: string): Promise<void> {
  const failure = `DownloadFailed:${withoutQuery(url)}`;
  if (status !== 200) throw new Error(failure);
  const length = headers["content-length"];
  if (!length || headers["content-encoding"] || headers["transfer-encoding"]) return;
  const size = await getFileSize(path);
  if (!size) throw new Error(failure);
  if (size !== Number.parseInt(length, 10)) throw new Error(`${failure}, content length mismatch`);
}
