/*
 * Keeps files as a map from full path to text, and lets a test play the server for each download.
 * Folders exist only as prefixes of stored paths. The returned `stored`, `downloads` and `opened`
 * are the objects that `files` itself works on, so a test can prepare files and inspect effects
 * through them.
 */
import { toPath } from "../address";
import type { DownloadOrder, Files } from "../contract";

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: string;
}

/** A download that is controlled by the test. */
export interface HeldDownload extends DownloadOrder {
  isCancelled: boolean;
  answer(answer: Answer): void;
  breakOff(message: string): void;
}

/** In-memory storage of a phone with an SD card, which replaces `@/platform/files` in tests. */
export function createMemoryFiles() {
  const stored = new Map<string, string>();
  const downloads: HeldDownload[] = [];
  const opened: [path: string, type: string][] = [];
  // The added slash keeps `/phone/ab` out of the content of `/phone/a`.
  const below = (folder: string) => [...stored.keys()].filter((path) => path.startsWith(`${folder}/`));

  const files: Files = {
    getHome: () => "/phone",
    getVolumes: async () => [
      { path: "/phone", freemem: 2e9 },
      { path: "/card", freemem: 9e9 },
    ],
    list: async (folder) => {
      const rests = below(folder).map((path) => path.slice(folder.length + 1).split("/"));
      // If `/phone/a/1` and `/phone/a/2` are stored, listing `/phone` finds the name `a` twice,
      // and the map reduces this to one folder.
      return [
        ...new Map(rests.map(([name, inner]) => [name, { name, isFolder: inner !== undefined }])).values(),
      ];
    },
    // Adds up the path itself and all that is below it, so it works for files and folders. An
    // unknown path has size 0.
    getSize: async (path) =>
      [path, ...below(path)].reduce((size, one) => size + (stored.get(one)?.length ?? 0), 0),
    write: async (path, text) => void stored.set(path, text),
    move: async (from, to) => {
      const text = stored.get(from);
      if (text === undefined) throw new Error(`${from} can't be moved to ${to}`);
      stored.delete(from);
      stored.set(to, text);
    },
    remove: async (path) => {
      for (const one of [path, ...below(path)]) stored.delete(one);
    },
    download: (order) => {
      const held: HeldDownload = { ...order, isCancelled: false, answer: () => {}, breakOff: () => {} };
      downloads.push(held);
      // The file exists from the start of the download, but it is empty until the test answers.
      stored.set(order.path, "");
      const result = new Promise<{ status: number; headers: Record<string, string> }>((resolve, reject) => {
        held.answer = ({ status = 200, headers = {}, body = "" }) => {
          stored.set(order.path, body);
          resolve({ status, headers });
        };
        // After an answer the promise is settled, so a later cancel only sets `isCancelled`.
        held.breakOff = (message) => reject(new Error(message));
      });
      const cancel = () => {
        held.isCancelled = true;
        held.breakOff("canceled");
      };
      return { result, cancel };
    },
    getAddress: async (path) => `file://${path}`,
    getPageAddress: async (path) => `file://${path}`,
    open: async (path, type) => void opened.push([path, type]),
  };
  return { files, toPath, stored, downloads, opened };
}
