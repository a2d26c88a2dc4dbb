/*
 * Maps the state of an upload to the translation keys of its title and message, where the two
 * flags count only after a failure.
 */
import { attachmentUploadingState as states } from "@/core/enums";
import type { FilledKey, TextKey } from "@/i18n";

interface UploadOutcome {
  fileUploadStatus: number;
  isUploadFileSizeExceeded?: boolean;
  isUploadCancelled?: boolean;
}

interface Keys {
  title: TextKey<"discussion">;
  message: FilledKey<"discussion">;
}

export function statusTexts({
  fileUploadStatus,
  isUploadFileSizeExceeded,
  isUploadCancelled,
}: UploadOutcome): Keys {
  if (fileUploadStatus === states.IN_PROGRESS)
    return { title: "fileUploadInProgressTitle", message: "fileUploadInProgressMessage" };
  // Covers the states before and after an upload too, not just the queue.
  if (fileUploadStatus !== states.FAILED)
    return { title: "fileUploadInQueueTitle", message: "fileUploadInQueueMessage" };
  // Checked before the size, so a cancelled upload is never described as a failed one.
  if (isUploadCancelled) return { title: "fileUploadCancelledTitle", message: "fileUploadCancelledMessage" };
  const reason = isUploadFileSizeExceeded ? "fileUploadFailedMaxFileSizeReached" : "fileUploadFailedMessage";
  return { title: "fileUploadFailedTitle", message: reason };
}
