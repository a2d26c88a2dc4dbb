/*
 * Tracks the upload of a chosen photo and returns its state, the URL of the last finished upload
 * and the function that starts one. Progress, success and failure each replace the whole state.
 */
import { useState } from "react";
import { uploadErrors, uploadTypes } from "@/core/constants";
import { AttachmentUploadingState, type FileChooseTypes } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { uploadChosenFile } from "@/core/upload";
import { useIsOwnerHere } from "@/ui-mobile/calls";

const { NOT_UPLOADED, IN_PROGRESS, UPLOADED, FAILED } = AttachmentUploadingState;

interface Upload {
  state: AttachmentUploadingState;
  percent: number;
  isTooLarge: boolean;
}

/**
 * Each update starts from these values, so an old percentage or size error can't survive into the
 * next state.
 */
const atRest: Upload = { state: NOT_UPLOADED, percent: 0, isTooLarge: false };

/** Lets the learner pick a photo and uploads it. `keep` is called with the URL of the uploaded photo. */
export function usePhotoUpload(keep: (address: string) => void) {
  const store = useAppStore();
  const isOwnerHere = useIsOwnerHere();
  const [upload, setUpload] = useState(atRest);
  const [address, setAddress] = useState("");
  // The token and the user id are read when an upload starts, not when the component renders.
  const start = (source: FileChooseTypes) =>
    uploadChosenFile({
      authToken: store.selectSharedAuthToken(),
      userId: store.selectSharedUserId(),
      chooseType: source,
      uploadType: uploadTypes.UPLOAD_PROFILE_IMAGE,
      onSuccess: (uploaded) => {
        setUpload({ ...atRest, state: UPLOADED });
        setAddress(uploaded);
        // The URL is put into the state in any case, but it is only passed on for saving if
        // `isOwnerHere` agrees at this moment.
        if (isOwnerHere()) keep(uploaded);
      },
      onError: (code) =>
        setUpload({ ...atRest, state: FAILED, isTooLarge: code === uploadErrors.FILE_SIZE_TOO_HIGH }),
      // Rounds down, so 0.437 becomes 43, and 100 appears only once the fraction reaches 1.
      onProgress: (fraction) =>
        setUpload({ ...atRest, state: IN_PROGRESS, percent: Math.floor(fraction * 100) }),
    });
  return { ...upload, address, start };
}
