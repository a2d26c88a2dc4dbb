import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { chooseFileAndUpload } from "@/core/upload";
import type { WebFrameHandle } from "@/platform/webview";
import type { PageInputs } from "./page/buildPage";

/** The texts shown while an attachment is downloaded. */
export interface DownloadTexts {
  inProgress?: string;
  downloaded?: string;
  failed?: string;
}

/**
 * Downloads a file. Gives a download's number; 0 when it ended at once, which happens without a callback when the
 * learner refuses the right to store files.
 */
export type DownloadAttachments = (
  url: string,
  directory: string | undefined,
  storageKind: number | undefined,
  id: number,
  onProgress: (fraction: number) => void,
  onSuccess: (filePath: string) => void,
  onFailure: () => void,
) => unknown;

export type Answer = { index: number; checked: boolean } | { attachment: string };

export interface MathJaxComponentProps
  extends Omit<PageInputs, "scriptHost" | "reportsScroll">,
    PageCallbacks,
    PageServices {
  injectedJavaScript?: string;
  style?: StyleProp<ViewStyle>;
  /** Style of the surface around the spinner. */
  loadingStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  initialHeight?: number;
  onScroll?: () => void;
  onLoadEnd?: () => void;
  /** A new value after an earlier one closes the keyboard. */
  hideKeyBoardTimeStamp?: number | null;
  ref?: Ref<WebFrameHandle>;
}

/** What a page can ask its host for. */
export interface PageCallbacks {
  scrollToItem?: (position: { x: number; y: number }) => void;
  onUserAnsweringQuestion?: (answer: unknown) => void;
  showExplanation?: () => void;
  showExplanationFullScreen?: () => void;
  editComment?: (value: string | number, element: unknown) => void;
  deleteComment?: (value: string | number) => void;
  openModal?: (value: string | number, isFromEditOrDeleteQuestion: unknown) => void;
  onHubSpotFormSubmitted?: () => void;
}

export interface PageServices {
  downloadAttachments?: DownloadAttachments;
  openDocuments?: (filePath: string) => void;
  /** Files that the host knows to be on the phone, by the key name of their attachment; no others are opened. */
  attachmentFilePaths?: Readonly<Record<string, string | null | undefined>>;
  onDownloadStateChange?: (state: number) => void;
  downloadTexts?: DownloadTexts;
  userSelectedDownloadDir?: string | null;
  chooseFileAndUpload?: typeof chooseFileAndUpload;
  getFileNameFromUrl?: (url: string) => string | null;
  urlToken?: string | null;
  quizId?: number | string | null;
  sharedAuthToken?: string | null;
}
