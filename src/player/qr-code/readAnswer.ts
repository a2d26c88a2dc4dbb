/*
 * Turns the server's answer for a QR code into the detail that the store keeps. The slides are
 * parsed first, because the start position is looked up among them by name. Missing fields get
 * neutral values such as 0 or null, whereas malformed JSON throws, which the caller has to handle.
 */
import { fetchStatus } from "@/core/constants";
import { makeSlides, type Slide } from "@/courses";
import { noError, type QrDetail, type QrSlides } from "./models";

/** Response of the school's server for a scanned QR code. Two of its fields contain JSON. */
export interface QrAnswer {
  qr_token?: string | null;
  user_access?: boolean;
  src_id?: number;
  course_id?: number;
  course_is_free?: boolean;
  content_id?: number;
  content_signed_url?: string | null;
  src_type: QrDetail["qrType"];
  /**
   * JSON array with one `SlideAnswer` for each slide, in playing order.
   */
  slide_info?: string | null;
  /**
   * JSON object in the form of `StartAnswer`.
   */
  url_info?: string | null;
}

interface SlideAnswer {
  src?: string;
  src_type?: Slide["fileType"];
  src_id?: number;
  state?: Slide["slideState"];
  url?: string | null;
  no_of_formats?: number;
  content_id?: Slide["contentId"];
  content_path?: string | null;
  content_path_extn?: string | null;
  duration?: number;
}

interface StartAnswer {
  slide_name?: string | null;
  /** Slide number, starting at 1. */
  slide_no?: number | null;
  time_config?: number | null;
}

/**
 * A missing or empty text gives content without slides.
 */
function readSlides(text: string | null | undefined): QrSlides {
  const answers: SlideAnswer[] = text ? JSON.parse(text) : [];
  const { slideIds, slideDetails } = makeSlides(
    answers.map((slide) => ({
      fileName: slide.src,
      fileType: slide.src_type,
      slideState: slide.state,
      startFile: slide.url,
      fileId: slide.src_id,
      numOfFormats: slide.no_of_formats,
      contentId: slide.content_id,
      contentPath: slide.content_path,
      contentPathExtn: slide.content_path_extn,
    })),
  );
  // The slide ids are the positions in the answer, 0 to 3 for four slides, so an id also finds the
  // matching entry in `answers`. The duration is taken from there, or is 0 if missing.
  const withDuration = slideIds.map((id) => [
    id,
    { ...slideDetails[id], duration: answers[id].duration || 0 },
  ]);
  return { slideIds, slideDetails: Object.fromEntries(withDuration) };
}

/** Start position of the content: the slide with the given name, or else the one with the given number. */
function readStart(text: string | null | undefined, { slideIds, slideDetails }: QrSlides) {
  // A missing text, an empty text and the JSON value `null` all end as an empty object, so the
  // content starts at slide 0, second 0.
  const { slide_name, slide_no, time_config }: StartAnswer = (text && JSON.parse(text)) || {};
  const named = slideIds.findLast((id) => slideDetails[id].fileName === slide_name);
  // Index 0 is a valid match, so `??` is needed here: `||` would skip a match on the first slide
  // and use the number. Slide number 3 becomes index 2, and a missing number or 0 gives index 0.
  return {
    initialSlideNum: named ?? (slide_no ? slide_no - 1 : 0),
    initialTimeStamp: time_config ?? 0,
    initialSlideName: slide_name || null,
  };
}

/**
 * `now` becomes the fetch time, from which the age of the cached content is measured later.
 */
export function readQrAnswer(answer: QrAnswer, now: number): QrDetail {
  const slideData = readSlides(answer.slide_info);
  return {
    qrToken: answer.qr_token ?? null,
    userCanAccesssContent: Boolean(answer.user_access),
    qrSrcId: answer.src_id ?? 0,
    sourceParentProductId: answer.course_id ?? 0,
    isSourceParentProductIsFree: Boolean(answer.course_is_free),
    contentSignedUrl: answer.content_signed_url ?? "",
    qrContentId: answer.content_id ?? 0,
    qrType: answer.src_type,
    slideData,
    ...readStart(answer.url_info, slideData),
    qrLastFetchedTime: now,
    fetchStatus: fetchStatus.SUCCESS,
    error: noError,
  };
}
