import { attachmentDownloadingState as states, storageType } from "@/core/enums";
import { positions, Snackbar } from "@/ui-mobile/overlay";
import type { DownloadAttachments } from "./models";
import type { PageHost } from "./pageHost";
import type { AttachmentRequest } from "./readPageMessage";

/** A fraction as a percentage with at most two decimals. */
const toPercentage = (fraction: number) => String(Math.round(fraction * 10000) / 100);

/**
 * Downloads and opens the attachments of a page. The page only tells which attachment was pressed. The app itself knows
 * the path of the downloaded file, so that a page can't open any other file.
 */
export function createAttachments(host: PageHost) {
  const running = new Set<string>();
  const downloaded = new Map<string, string>();

  const report = (keyName: string, type: number, message?: string, filePath: string | null = null) => {
    if (!host.isOpen()) return;
    if (host.inputs().downloadTexts) host.inputs().onDownloadStateChange?.(type);
    host.tell({ type, message, keyName, attachmentFilePath: filePath });
  };

  const callbacksFor = (keyName: string) => ({
    progress: (fraction: number) => {
      const { downloadTexts } = host.inputs();
      const text = downloadTexts && `${downloadTexts.inProgress} ${toPercentage(fraction)} %`;
      report(keyName, states.IN_PROGRESS, text);
    },
    success: (filePath: string) => {
      running.delete(keyName);
      downloaded.set(keyName, filePath);
      report(keyName, states.DOWNLOADED, host.inputs().downloadTexts?.downloaded, filePath);
    },
    failure: () => {
      if (running.delete(keyName)) report(keyName, states.FAILED, host.inputs().downloadTexts?.failed);
    },
  });

  const start = async (download: DownloadAttachments, request: AttachmentRequest) => {
    const { attachmentUrl, comment, keyName, isDiscussion } = request;
    const { progress, success, failure } = callbacksFor(keyName);
    // `isDiscussion` is the string "true" or "false". Both are truthy, so `directory` and `kind` are always
    // undefined, and attachments aren't stored in the directory that the learner has selected.
    const directory = isDiscussion ? undefined : (host.inputs().userSelectedDownloadDir ?? undefined);
    const kind = isDiscussion ? undefined : storageType.STORAGE_TYPE_DISCUSSION_ATTACHMENTS;
    running.add(keyName);
    try {
      const id = await download(attachmentUrl, directory, kind, comment, progress, success, failure);
      if (id === 0) running.delete(keyName);
    } catch {
      failure();
    }
  };

  const open = (keyName: string) => {
    const { attachmentFilePaths = {}, openDocuments } = host.inputs();
    const known = Object.hasOwn(attachmentFilePaths, keyName) ? attachmentFilePaths[keyName] : undefined;
    const filePath = downloaded.get(keyName) ?? known;
    if (filePath) openDocuments?.(filePath);
  };

  return (request: AttachmentRequest) => {
    const { downloadState, keyName } = request;
    if (downloadState === states.DOWNLOADED) return open(keyName);
    const isMissing = downloadState === states.NOT_DOWNLOADED || downloadState === states.FAILED;
    const { downloadAttachments } = host.inputs();
    if (!isMissing || running.has(keyName) || !downloadAttachments || !host.isOpen()) return;
    Snackbar.show(host.t("downloadingAttachment"), { position: positions.BOTTOM, duration: 2000 });
    start(downloadAttachments, request);
  };
}
