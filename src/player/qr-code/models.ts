import { type FetchStatus, fetchStatus } from "@/core/constants";
import { QRTypes } from "@/core/enums";
import { makeSlides, type Slide, type Slides } from "@/courses";

/** What the app knows of a scanned code. */
export interface QrDetail {
  /** Lets the learner into the content. */
  qrToken: string | null;
  userCanAccesssContent: boolean;
  /** The product that holds the content. */
  qrSrcId: number;
  /** The course that the content belongs to. */
  sourceParentProductId: number;
  isSourceParentProductIsFree: boolean;
  slideData: QrSlides;
  contentSignedUrl: string;
  /** Of the lesson, for codes of lessons. */
  qrContentId: number;
  initialSlideNum: number;
  initialTimeStamp: number;
  initialSlideName: string | null;
  qrType: QRTypes;
  /** When the answer came; 0 until then. */
  qrLastFetchedTime: number;
  fetchStatus: FetchStatus;
  error: QrError;
}

export interface QrError {
  errorCode: number;
  errorMessage: string | null;
}

export interface QrSlides extends Slides {
  slideDetails: Record<number, Slide & { duration: number }>;
}

export interface QrCodeInitialData {
  /** By the text of the code, as it was scanned. */
  qrDetails: Record<string, QrDetail>;
  /** The code that is being opened. */
  currentAccessingQrCode: string | null;
}

export const noError: QrError = { errorCode: 0, errorMessage: null };

export const unknownCode: QrDetail = {
  qrToken: null,
  userCanAccesssContent: false,
  qrSrcId: 0,
  sourceParentProductId: 0,
  isSourceParentProductIsFree: false,
  slideData: makeSlides([]) as QrSlides,
  contentSignedUrl: "",
  qrContentId: 0,
  initialSlideNum: 0,
  initialTimeStamp: 0,
  initialSlideName: null,
  qrType: QRTypes.QR_INVALID,
  qrLastFetchedTime: 0,
  fetchStatus: fetchStatus.IDLE,
  error: noError,
};
