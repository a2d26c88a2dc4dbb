import { createHash } from "node:crypto";

/** Opens the encrypted files of one slide. An older layout's files, which name no path, open by any signature. */
export const signatureOf = (contentPath: unknown): string =>
  contentPath
    ? createHash("sha256").update(`lesson files ${contentPath}`).digest("hex").slice(0, 16)
    : "lesson";

/** What opens a stream, and what is kept on the phone as a whole; documents and the pieces of a stream are open. */
const guarded = /^v6\/\w+\/(.+)\/\w+\/[ls]drm\/.*\.(mpd|lds|zip)$/;

export function isSigned(path: string, query: URLSearchParams): boolean {
  const [, contentPath] = guarded.exec(path) ?? [];
  return !contentPath || query.get("sig") === signatureOf(contentPath);
}
