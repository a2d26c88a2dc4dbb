import type { Ref } from "react";
import type { SentNote } from "@/core/storage";
import type { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import type { Outcome } from "@/ui-mobile/calls";
import type { AskType, DiscussionTypes } from "@/ui-mobile/enums";

/** The earlier item that is edited in the sheet. */
export type EditedItem =
  { kind: "question" | "reply"; id: number } | { kind: "note"; id: number; tag: string };

/** What the screen loads into the sheet: an item to edit, or its own mode with nothing in it. */
export interface SheetInput {
  type: AskType;
  attachmentUrl?: string | null;
  /** Comes back with the text. */
  data?: EditedItem | null;
  message?: string | null;
  isFocus?: boolean;
}

export interface InputSheetHandle {
  /**
   * With `isCleared` the sheet stays empty and unfocused. What was sent needs no clearing: the sheet does that itself.
   */
  setInputData(input: SheetInput, isCleared?: boolean): void;
  /** Sets the text to send; the field keeps showing what it shows. */
  updateText(text: string): void;
}

/** Who may write, and how the others are told what they lack. */
export interface WriteAccess {
  type: AskType;
  allowWriteAccess?: boolean;
  userEnrollmentState?: number;
  isCourseExpired?: boolean;
  isCourseFree?: boolean;
  isBundleFree?: boolean;
  /** 0 outside bundles. */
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
  /** The sheet keeps what was written until this has ended in nothing, and shows why it did not. */
  onSubmit: (
    message: string,
    attachmentUrl: string | null,
    /** Null for a new item. */
    edited: EditedItem | null,
    /** The note with the draft of a new item. */
    note: SentNote | undefined,
  ) => Outcome;
  /** Where unsent words are stored, so that they outlive the page and the app: a key of the bundle that sends them. */
  draftKey?: string;
  ref?: Ref<InputSheetHandle>;
}
