import { useEffect, useState } from "react";
import { storageType } from "@/core/constants";
import { isAttachmentDownloaded } from "@/core/files";
import { getFileNameFromUrl } from "@/core/utils";
import { attachmentDownloadingState } from "@/ui-mobile/enums";
import type { DiscussionDetails } from "../models";

type Paths = Record<number, string | null>;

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

/** Which attachments of a thread are on the phone already; nothing until that is known. */
export function useAttachmentPaths(thread: DiscussionDetails): Paths | undefined {
  const [paths, setPaths] = useState<Paths>();
  const asked = JSON.stringify(attachmentsOf(thread));
  useEffect(() => {
    let isCurrent = true;
    const attachments: [number, string][] = JSON.parse(asked);
    void Promise.all(attachments.map(async ([id, address]) => [id, await findFile(id, address)])).then(
      (found) => isCurrent && setPaths(Object.fromEntries(found)),
    );
    return () => {
      isCurrent = false;
    };
  }, [asked]);
  return paths;
}

export const withFile = <Entry extends object>(entry: Entry, path: string | null | undefined) => ({
  ...entry,
  attachmentFilePath: path ?? null,
  downloadState: path ? attachmentDownloadingState.DOWNLOADED : attachmentDownloadingState.NOT_DOWNLOADED,
});
