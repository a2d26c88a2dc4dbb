import { getAttachmentsDownloadLink } from "@/core/utils";

/**
 * Where a lesson's file lies. Its name is escaped: a "#" or "?" in it would end the address early, and another folder
 * can't be named.
 */
export function addressOf(
  contentSignedUrl: string,
  contentPath: string | null | undefined,
  fileName: string,
): string | null {
  return getAttachmentsDownloadLink(contentPath, contentSignedUrl, encodeURIComponent(fileName));
}
