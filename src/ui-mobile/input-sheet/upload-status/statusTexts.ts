import type { TextKey } from "@/i18n";
import { attachmentUploadingState as states } from "@/ui-mobile/enums";

interface UploadOutcome {
  fileUploadStatus: number;
  isUploadFileSizeExceeded?: boolean;
  isUploadCancelled?: boolean;
}

type Keys = Record<"title" | "message", TextKey<"discussion">>;

export function statusTexts({
  fileUploadStatus,
  isUploadFileSizeExceeded,
  isUploadCancelled,
}: UploadOutcome): Keys {
  if (fileUploadStatus === states.IN_PROGRESS)
    return { title: "fileUploadInProgressTitle", message: "fileUploadInProgressMessage" };
  if (fileUploadStatus !== states.FAILED)
    return { title: "fileUploadInQueueTitle", message: "fileUploadInQueueMessage" };
  if (isUploadCancelled) return { title: "fileUploadCancelledTitle", message: "fileUploadCancelledMessage" };
  const reason = isUploadFileSizeExceeded ? "fileUploadFailedMaxFileSizeReached" : "fileUploadFailedMessage";
  return { title: "fileUploadFailedTitle", message: reason };
}
