import type { Ref } from "react";
import type { AskType, DiscussionTypes } from "@/core/enums";
import type { SentNote } from "@/core/storage";
import type { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import type { SendResult } from "@/ui-mobile/calls";

/** The existing question, reply or note that is being edited. */
export type EditedItem =
  { kind: "question" | "reply"; id: number } | { kind: "note"; id: number; tag: string };

/** A text that the screen puts into the input field, usually an existing question, reply or note to edit. */
export interface SheetInput {
  type: AskType;
  attachmentUrl?: string | null;
  /** Passed to `onSubmit` together with the text. */
  data?: EditedItem | null;
  message?: string | null;
  isFocus?: boolean;
}

export interface InputSheetHandle {
  /**
   * Puts a text into the input field and focuses the field. With `isCleared`, the field is emptied instead,
   * and isn't focused. This isn't needed after sending, because the field then clears itself.
   */
  setInputData(input: SheetInput, isCleared?: boolean): void;
  /** Sets the text to send, but doesn't change the text in the field. */
  updateText(text: string): void;
}

/** The data that determine whether the learner may write, and which explanation is shown if not. */
export interface WriteAccess {
  type: AskType;
  allowWriteAccess?: boolean;
  userEnrollmentState?: number;
  isCourseExpired?: boolean;
  isCourseFree?: boolean;
  isBundleFree?: boolean;
  /** Id of the product bundle from which the course was opened, otherwise 0. */
  currentBundleId?: number | null;
}

export interface UploadServices {
  chooseFileAndUpload: typeof chooseFileAndUpload;
  cancelCurrentUpload: typeof cancelCurrentUpload;
  getFileNameFromUrl: (url: string) => string | null;
  convertBytesToSize: (bytes: number, hasUnit?: boolean) => string;
}

export interface UploadTarget {
  discussionType?: DiscussionTypes;
  discussionPostId?: number | string | null;
  postDiscussionUrlToken?: string | null;
  currentCourseId?: number | string | null;
  courseUploadToken?: string | null;
  sharedAuthToken?: string | null;
}

export interface InputSheetProps extends WriteAccess, UploadServices, UploadTarget {
  /** Sends the text. The field keeps the text until this has succeeded, and shows the error if it fails. */
  onSubmit: (
    message: string,
    attachmentUrl: string | null,
    /** Null for a new question, reply or note. */
    edited: EditedItem | null,
    /**
     * Marks the stored draft as sent. If the response never arrives, a retry can then first check whether the
     * server already has the text.
     */
    note: SentNote | undefined,
  ) => SendResult;
  /**
   * Storage key of the unsent text, for example "discussions:draft:board:3" for a reply to question 3. The text
   * is kept when the page or the app is closed.
   */
  draftKey?: string;
  ref?: Ref<InputSheetHandle>;
}
