/*
 * Turns a player error into translated text and decides whether an error takes the place of the
 * slide. `getDisplayString` and `getAdditionalAlertString` pick text keys from tables and
 * translate them on each call, so no finished text is stored here. Errors of type `DRM_EXCEPTION`
 * are told apart by their codes, and the other listed types by `errType` alone.
 * `shouldDisplayError` doesn't use the tables: it weighs the player's error and the slider's error
 * against the media type.
 */
import { type MediaType, mediaType } from "@/core/enums";
import { I18n, type TextKey } from "@/i18n";
import { type ErrorDesc, errorType } from "../core";

/**
 * The order matters, because `getDisplayString` unpacks the keys by position. All three have the
 * same type, so the compiler wouldn't notice two swapped keys.
 */
type Words = [heading: TextKey, message: TextKey, fix: TextKey];

const video = "problem_playing_video_msg";
const lesson = "problem_playing_lesson_msg";
const retry = "please_retry_msg";
const network: Words = ["internet_error_header", lesson, "internet_check_msg"];
const corrupted: Words = ["corrupted_file_error_header", lesson, "corrupted_file_delete_msg"];

const byType: Partial<Record<number, Words>> = {
  [errorType.STREAMING_PLAYER_EXCEPTION]: ["play_back_error_header", video, retry],
  [errorType.YOUTUBE_PLAYER_EXCEPTION]: ["play_back_error_header", video, retry],
  [errorType.PDF_PLAYER_EXCEPTION]: ["open_failed_error_header", "problem_playing_pdf_msg", retry],
  [errorType.IMAGE_PLAYER_EXCEPTION]: ["play_back_error_header", "problem_playing_slide_msg", retry],
  [errorType.HTML_PLAYER_EXCEPTION]: ["open_failed_error_header", "problem_playing_article_msg", retry],
  [errorType.INTERNET_EXCEPTION]: network,
  [errorType.CORRUPTED_MEDIA]: corrupted,
  [errorType.FILE_NOT_FOUND_EXCEPTION]: ["file_not_found_error_header", lesson, "file_not_found_msg"],
  [errorType.SECURE_MEDIA_DECODE_FAILED]: ["media_decode_error_header", video, "media_decode_err_msg"],
  [errorType.EXCEED_CAPABILITIES]: ["exceed_capabilities_header", video, "exceed_capabilities_err_msg"],
};

/** Messages for URLs that couldn't be signed, by error code. */
const byCode: Partial<Record<number, Words>> = {
  1: corrupted,
  6: network,
  7: ["file_access_failed_header", lesson, "grant_sdcard_access_msg"],
  14: network,
  15: network,
};
const unsigned: Words = ["refresh_player", "problem_internal_error", retry];

export function getDisplayString({ errType, errCode, subErrCode }: ErrorDesc) {
  const isUnsigned = errType === errorType.DRM_EXCEPTION;
  // A missing `errCode` becomes -1, which `byCode` doesn't list, so the general `unsigned` words
  // apply. Code 403 isn't listed either and ends the same way.
  const words = isUnsigned ? (byCode[errCode ?? -1] ?? unsigned) : byType[errType ?? -1];
  // A type without an entry in `byType` has no message key, so `errorStr` becomes a fixed sentence
  // that isn't translated.
  const [heading, message, fix] = words ?? ["refresh_player", undefined, retry];
  return {
    errorHeading: I18n.t(heading),
    errorStr: message ? I18n.t(message) : "Internal player error.",
    suggestedFix: I18n.t(fix),
    errorCodes: `(${errType}:${errCode}:${subErrCode})`,
  };
}

/**
 * Both bounds are inclusive, and the lower one must come first: -20410 matches the second range
 * because it lies between -20416 and -20400.
 */
const networkRanges = [
  [-55202, -55200],
  [-20416, -20400],
  [-10615, -10600],
];
const networkCodes = [-100060, -100063, -101202, -50701, -52040, -20302, -20014, -20015, -20003, -100018];
const DISK_FULL = -55013;
const HTTP_FAILURE = 107;

function unsignedAdvice({ errCode, subErrCode = 0 }: ErrorDesc): TextKey | undefined {
  const isNetwork =
    networkCodes.includes(subErrCode) ||
    networkRanges.some(([from, to]) => subErrCode >= from && subErrCode <= to);
  if (isNetwork) return "additional_recheck_internet_msg";
  // `subErrCode` takes precedence over `errCode`: 107 with -55013 gives the advice about a full
  // disk, not the one about the connection.
  if (subErrCode === DISK_FULL) return "additional_disk_full_msg";
  return errCode === HTTP_FAILURE ? "additional_recheck_internet_msg" : undefined;
}

export function getAdditionalAlertString(error: ErrorDesc): string | undefined {
  const advice: Partial<Record<number, TextKey>> = {
    [errorType.DRM_EXCEPTION]: unsignedAdvice(error),
    [errorType.INTERNET_EXCEPTION]: "additional_recheck_internet_msg",
    [errorType.CORRUPTED_MEDIA]: "additional_corrupted_media_msg",
    [errorType.FILE_NOT_FOUND_EXCEPTION]: "file_not_found_msg",
  };
  const key = advice[error.errType ?? -1];
  // Types without an entry give `undefined`, which is returned without a translation.
  return key && I18n.t(key);
}

const protectedKinds: MediaType[] = [
  mediaType.CENC_M4F,
  mediaType.AUDIO_CENC_M4F,
  mediaType.CENC_DASH,
  mediaType.CENC_ADASH,
  mediaType.DCF_PDF,
  mediaType.DCF_IMAGE,
  mediaType.DCF_HTML,
  mediaType.DCF_SCORM,
  mediaType.DCF_TINCAN,
];

/**
 * Whether an error message is shown in place of the slide. `DRM_EXCEPTION` means that the slide's URL
 * couldn't be signed. This error is ignored for media types whose URL needs no signature.
 */
export function shouldDisplayError(
  isPlayerError: boolean,
  playerErrorDesc: ErrorDesc,
  isSliderError: boolean,
  sliderErrorDesc: ErrorDesc,
  kind: MediaType,
): boolean {
  // Each error is judged separately. For `UNENCRYPTED_PDF`, a player error of type `DRM_EXCEPTION`
  // doesn't count, but a slider error of another type still makes the result true.
  const counts = ({ errType }: ErrorDesc) =>
    errType !== errorType.DRM_EXCEPTION || protectedKinds.includes(kind);
  return (isPlayerError && counts(playerErrorDesc)) || (isSliderError && counts(sliderErrorDesc));
}
