import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { chooseFileAndUpload } from "@/core/upload";
import type { WebFrameHandle } from "@/platform/webview";
import type { PageInputs } from "./page/buildPage";

export interface DownloadTexts {
  inProgress?: string;
  downloaded?: string;
  failed?: string;
}

/**
 * Downloads a file. Resolves to 0 if no download was started, for example because the learner has denied the
 * storage permission.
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
  /** Style of the view that covers the page and shows a spinner while the page is loading. */
  loadingStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  initialHeight?: number;
  onScroll?: () => void;
  onLoadEnd?: () => void;
  /** The keyboard closes whenever this value changes, but not for the first value. */
  hideKeyBoardTimeStamp?: number | null;
  ref?: Ref<WebFrameHandle>;
}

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
  /**
   * Paths of the attachments that are already on the phone, by attachment key. Apart from new downloads, only these
   * files can be opened.
   */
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
