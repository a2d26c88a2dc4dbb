import type shaka from "shaka-player/dist/shaka-player.compiled-es2021";
import { files, toPath } from "../files";

/** Reads the whole file, or the range that the request asks for. */
async function read(uri: string, { Range }: Record<string, string>) {
  const address = await files.getAddress(toPath(uri) ?? "");
  try {
    const answer = await fetch(address, { headers: Range ? { Range } : {} });
    return { data: await answer.arrayBuffer(), headers: Object.fromEntries(answer.headers) };
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** Lets the player load "file://" URLs, which browsers can't load by themselves. */
export function readStoredFiles({ net, util }: typeof shaka): void {
  const { Severity, Category, Code } = util.Error;
  net.NetworkingEngine.registerScheme("file", (uri, request) => {
    const answer = read(uri, request.headers).catch(() => {
      throw new util.Error(Severity.CRITICAL, Category.NETWORK, Code.MALFORMED_DATA_URI, uri);
    });
    const answered = answer.then((found) => ({ ...found, uri, originalUri: uri, originalRequest: request }));
    return util.AbortableOperation.notAbortable(answered);
  });
}
