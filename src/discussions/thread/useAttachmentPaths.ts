/*
 * Finds out which attachments of a thread are already on the device. `useAttachmentPaths` searches
 * for the files and returns their paths by URL, and `withFile` then adds the result to a question
 * or reply. Call `withFile` only when the hook has returned paths.
 */
import { useEffect, useState } from "react";
import { storageType } from "@/core/constants";
import { attachmentDownloadingState } from "@/core/enums";
import { isAttachmentDownloaded } from "@/core/files";
import { getFileNameFromUrl } from "@/core/utils";
import type { DiscussionDetails } from "../models";

/** Local file paths by the URL of the attachment. Null if the file isn't downloaded. */
type Paths = Record<string, string | null>;

/**
 * A URL without a file name and a failed check both count as not downloaded. One failed check
 * therefore doesn't reject the whole search.
 */
async function findFile(id: number, address: string): Promise<string | null> {
  const name = getFileNameFromUrl(address);
  if (!name) return null;
  return isAttachmentDownloaded(storageType.STORAGE_TYPE_DISCUSSION_ATTACHMENTS, name, id).catch(() => null);
}

const attachmentsOf = ({ discussionId, attachmentUrl, comments }: DiscussionDetails) =>
  [
    [discussionId, attachmentUrl] as const,
    ...comments.commentIds.map((id) => [id, comments.commentDetails[id].attachmentUrl] as const),
  ].filter((entry): entry is [number, string] => Boolean(entry[1]));

/** Finds the attachments of a thread that are already downloaded. Undefined while the search is running. */
export function useAttachmentPaths(thread: DiscussionDetails): Paths | undefined {
  // Undefined only until the first search ends. During later searches the old paths remain, so the
  // page doesn't go back to its loading state.
  const [paths, setPaths] = useState<Paths>();
  // A string is compared by value, so a new thread object with the same attachments doesn't start
  // another search.
  const asked = JSON.stringify(attachmentsOf(thread));
  useEffect(() => {
    // Discards the result of a search if the attachments have changed or the component is gone by
    // the time it ends.
    let isCurrent = true;
    const attachments: [number, string][] = JSON.parse(asked);
    void Promise.all(attachments.map(async ([id, address]) => [address, await findFile(id, address)])).then(
      (found) => isCurrent && setPaths(Object.fromEntries(found)),
    );
    return () => {
      isCurrent = false;
    };
  }, [asked]);
  return paths;
}

/**
 * Returns a copy of the entry. An entry without an attachment gets a null path and counts as not
 * downloaded.
 */
export const withFile = <Entry extends { attachmentUrl: string | null }>(entry: Entry, paths: Paths) => {
  const path = paths[entry.attachmentUrl ?? ""] ?? null;
  const { DOWNLOADED, NOT_DOWNLOADED } = attachmentDownloadingState;
  return { ...entry, attachmentFilePath: path, downloadState: path ? DOWNLOADED : NOT_DOWNLOADED };
};
