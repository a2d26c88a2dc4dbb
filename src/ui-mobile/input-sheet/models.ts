import type { Ref } from "react";
import type { cancelCurrentUpload, chooseFileAndUpload } from "@/core/upload";
import type { Outcome } from "@/ui-mobile/calls";
import type { AskType, DiscussionTypes } from "@/ui-mobile/enums";

/** What the screen loads into the sheet: an item to edit, or its own mode with nothing in it. */
export interface SheetInput {
  type: AskType;
  attachmentUrl?: string | null;
  /** The screen's record of the item; comes back with the text. */
  data?: unknown;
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
  onSubmit: (type: AskType, message: string, data: unknown, attachmentUrl: string | null) => Outcome;
  /** What a new item is about, noted with its first word. It comes back as the item's `data`. */
  takePlace?: () => unknown;
  /** Where unsent words are stored, so that they outlive the page and the app: a key of the bundle that sends them. */
  draftKey?: string;
  ref?: Ref<InputSheetHandle>;
}
