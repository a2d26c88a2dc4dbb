import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, doNothing, fetchNothing, stateBundle } from "@/core/store";

interface AttachmentInitialState {
  /** The address of all attachments of a lesson, with "*" for the file name. */
  contentSignedUrl: string;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

declare global {
  interface StoreStates {
    attachmentBundle: AttachmentInitialState;
  }
  interface StoreSelectors {
    selectAttachmentData: AttachmentInitialState;
  }
  interface StoreActions {
    doFetchAttachmentForLesson(request: {
      course_id: number;
      lesson_id: number;
      /** The course's `signedUrlAuthToken`. */
      token?: string;
    }): Promise<void>;
    doResetAttachmentBundle(): void;
  }
}

const initial: AttachmentInitialState = {
  contentSignedUrl: "",
  fetchStatus: fetchStatus.FAILED,
  error: null,
};

/** Attachments of lessons. */
export const attachmentBundle: Bundle = {
  ...stateBundle("attachmentBundle", initial),
  selectAttachmentData: (state) => state.attachmentBundle,
  doFetchAttachmentForLesson: fetchNothing,
  doResetAttachmentBundle: doNothing,
};
