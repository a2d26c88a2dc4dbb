import { createHash } from "node:crypto";

/**
 * The signature for the encrypted files of one slide. The older URL layout has no content path, so its signature is
 * constant.
 */
export const signatureOf = (contentPath: unknown): string =>
  contentPath
    ? createHash("sha256").update(`lesson files ${contentPath}`).digest("hex").slice(0, 16)
    : "lesson";

/**
 * Paths of the files that need a signature: streaming manifests (`.mpd` or `.lds`) and ZIP archives.
 * Documents and the segments of a stream don't need one.
 */
const guarded = /^v6\/\w+\/(.+)\/\w+\/[ls]drm\/.*\.(mpd|lds|zip)$/;

export function isSigned(path: string, query: URLSearchParams): boolean {
  const [, contentPath] = guarded.exec(path) ?? [];
  return !contentPath || query.get("sig") === signatureOf(contentPath);
}
