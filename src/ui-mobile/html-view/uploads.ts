/*
 * Starts the upload of an answer with the current props and turns its progress, success and
 * failure into messages for the page. A success also reports the answer to the app.
 */
import { uploadErrors } from "@/core/constants";
import { type FileChooseTypes, maxLimits, UploaderEvents, uploadTypes } from "@/core/enums";
import type { PageHost } from "./pageHost";

const { UPLOADING, SUCCESS, FAILURE } = UploaderEvents;

function failureMessage(code: number, t: PageHost["t"]) {
  const maxBytes = maxLimits.MAX_ATTACHMENT_FILE_SIZE_IN_MB;
  // Cancelling isn't an error: the page gets the initial label and an empty error text.
  if (code === uploadErrors.FILE_UPLOAD_CANCELED) return { message: t("upload"), error: "" };
  if (code === uploadErrors.FILE_SIZE_TOO_HIGH)
    return { message: t("retry"), error: t("errorHead.fileSizeTooHighCustom", { maxBytes }) };
  return { message: t("retry"), error: t("errorHead.uploadFailed") };
}

/** Uploads a file as the answer to a question on the page, and sends the progress to the page. */
export async function uploadAnswer(host: PageHost, source: FileChooseTypes): Promise<void> {
  const { tell, t } = host;
  const { chooseFileAndUpload, urlToken, quizId, sharedAuthToken } = host.inputs();
  const progress = (fraction: number) => {
    // Rounds down, so 0.999 gives `99 %`, and `100 %` appears only once the fraction reaches 1.
    const downloadingPercentage = `${Math.floor(fraction * 100)} %`;
    const message = t("loadingMessages.uploading");
    tell({ type: UPLOADING, message, error: "", attachment: false, downloadingPercentage });
  };
  const success = (url: string) => {
    // Reads the props again, because they can change while the upload runs.
    const { onUserAnsweringQuestion, getFileNameFromUrl } = host.inputs();
    // `tell` checks by itself whether the page is mounted, but the answer callback doesn't go
    // through it.
    if (!host.isOpen() || !url || !onUserAnsweringQuestion || !getFileNameFromUrl) return;
    onUserAnsweringQuestion({ attachment: url });
    tell({ type: SUCCESS, message: t("uploadAgain"), error: "", attachment: getFileNameFromUrl(url) });
  };
  const failure = (code: number) => tell({ type: FAILURE, ...failureMessage(code, t), attachment: false });
  const { UPLOAD_TEST_ANSWER: purpose } = uploadTypes;
  const request = [urlToken, "quiz_id", quizId, sharedAuthToken, source, purpose] as const;
  try {
    await chooseFileAndUpload?.(...request, undefined, success, failure, progress);
  } catch {
    // An exception brings no upload code, so the page gets the general failure text.
    failure(uploadErrors.FILE_UPLOAD_FAILED);
  }
}
