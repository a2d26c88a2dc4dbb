import { type FetchStatus, fetchStatus } from "@/core/constants";
import { QRTypes } from "@/core/enums";
import { makeSlides, type Slide, type Slides } from "@/courses";

/** The learning content that a scanned QR code opens. */
export interface QrDetail {
  /** Token that gives access to the content. */
  qrToken: string | null;
  userCanAccesssContent: boolean;
  /** Id of the course or test whose folder on the server contains the content's files. */
  qrSrcId: number;
  /** Id of the course to which the content belongs. */
  sourceParentProductId: number;
  isSourceParentProductIsFree: boolean;
  slideData: QrSlides;
  contentSignedUrl: string;
  /** Id of the lesson, if the code belongs to a lesson. */
  qrContentId: number;
  initialSlideNum: number;
  initialTimeStamp: number;
  initialSlideName: string | null;
  qrType: QRTypes;
  /** Time of the response, or 0 before it has arrived. */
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
  /** The content of each scanned QR code. The keys are the texts of the codes. */
  qrDetails: Record<string, QrDetail>;
  /** The code whose content is being opened. */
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
