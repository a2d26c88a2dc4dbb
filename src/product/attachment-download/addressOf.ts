import { getAttachmentsDownloadLink } from "@/core/utils";

/**
 * URL of a lesson's file. The file name is escaped, because "#" or "?" would end the path early, and "/" could
 * lead to another folder.
 */
export function addressOf(
  contentSignedUrl: string,
  contentPath: string | null | undefined,
  fileName: string,
): string | null {
  return getAttachmentsDownloadLink(contentPath, contentSignedUrl, encodeURIComponent(fileName));
}
