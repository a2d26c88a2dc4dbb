/*
 * Runs one upload and turns the callbacks of `chooseFileAndUpload` into reducer events. The
 * returned function first announces a new id with "uploadCalled", then sends every report under
 * that id, and the reducer drops reports whose id is no longer the current one. The target, which
 * is either a post or a course, is worked out from the props at each call.
 */
import { type Dispatch, useRef } from "react";
import { uploadErrors } from "@/core/constants";
import { DiscussionTypes, type FileChooseTypes, uploadTypes } from "@/core/enums";
import type { InputSheetProps, UploadTarget } from "./models";
import type { SheetEvent, UploadReport } from "./sheetReducer";

/** The parameters that tell the upload service where the file belongs. */
const describeTarget = (target: UploadTarget) =>
  target.discussionType === DiscussionTypes.POST_DISCUSSION
    ? {
        token: target.postDiscussionUrlToken,
        key: "post_id",
        id: target.discussionPostId,
        purpose: uploadTypes.POST_DISCUSSION_ATTACHMENTS_UPLOAD,
      }
    : {
        token: target.courseUploadToken,
        key: "course_id",
        id: target.currentCourseId,
        purpose: uploadTypes.DISCUSSION_ATTACHMENTS_UPLOAD,
      };

/** Starts uploads. Each upload has an id, so that late reports of an earlier upload can be ignored. */
export function useSheetUpload(props: InputSheetProps, dispatch: Dispatch<SheetEvent>) {
  const lastId = useRef(0);
  return async (source: FileChooseTypes): Promise<void> => {
    // Counting starts at 1, because the state uses 0 for no upload. If a second upload starts
    // while the first still reports, the state holds 2 and reports with id 1 have no effect.
    lastId.current += 1;
    const id = lastId.current;
    const report = (given: UploadReport) => dispatch({ type: "upload", id, report: given });
    const fail = (code: number) =>
      report({
        type: "failed",
        isTooLarge: code === uploadErrors.FILE_SIZE_TOO_HIGH,
        isCancelled: code === uploadErrors.FILE_UPLOAD_CANCELED,
      });
    const target = describeTarget(props);
    // Must come before the upload call: a "started" report that arrived earlier would not match
    // the id in the state and would be lost.
    dispatch({ type: "uploadCalled", id });
    try {
      await props.chooseFileAndUpload(
        target.token,
        target.key,
        target.id,
        props.sharedAuthToken,
        source,
        target.purpose,
        () => report({ type: "started" }),
        (url) => report({ type: "succeeded", url }),
        fail,
        (fraction, sentBytes, totalBytes, url) => {
          const name = props.getFileNameFromUrl(url) ?? "";
          report({ type: "progress", fraction, sentBytes, totalBytes, url, name });
        },
      );
    } catch {
      // An exception ends the upload like a reported failure, so the sheet doesn't stay locked as
      // uploading. If success was already reported, the id in the state is 0 and this report is
      // ignored.
      fail(uploadErrors.FILE_UPLOAD_FAILED);
    }
  };
}
