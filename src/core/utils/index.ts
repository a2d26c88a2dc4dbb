export {
  getAppDisplayVersion,
  getAppPackagename,
  getAppVersion,
  getOtaUpdateDetails,
  isCurrentIosAppVersionIsInReview,
} from "./appInfo";
export {
  checkOSPellumoSupport,
  getIsServer,
  isMacApp,
  isPellumoInAppMode,
  isWebPlatformBasedApp,
  isWindowsApp,
} from "./appMode";
export { constructProxyImagePathWithDimenions, getProfileImage, s3ToCdnUrlConverter } from "./assetLinks";
export {
  convertDateToISO,
  formatDate,
  getDateTimeDayFromTimestamp,
  getEventTimeStamp,
  getTimeDifference,
  getTimeRemaining,
  type TimeValue,
  toCalendarDay,
  toDate,
} from "./dates";
export {
  convertHexToRGBA,
  getLocalisedCurrency,
  getPrimaryColorForTestGraph,
  getVideoQualitySelectorText,
  reckoned,
} from "./display";
export {
  AppendSuffixZero,
  convertSecondsToDisplayFormat,
  convertSecToTime,
  convertTimeInSec,
  type DurationUnit,
  getDisplayTimeInMinSec,
  secondsToHHMMSS,
  secondsToHours,
  timeWithDays,
} from "./durations";
export { decodeEscapes, decodeServerData, encodeServerData, safeDecodeURIComponent } from "./encoding";
export { flatten, isUnsafeName, unflatten } from "./flatten";
export { getYoutubeVideoId, isHostedVideo } from "./hostedVideo";
export { decodeHtmlEntities, getStringType, isHtml, StripHTML, StripQuestions, stripMath } from "./html";
export { getAttachmentsDownloadLink, getFileNameFromUrl, getQueryParamsValue, toFileName } from "./links";
export { mergeBaseAndCustomJson } from "./merge";
export { getMimeType } from "./mimeTypes";
export {
  byteToMbConverter,
  convertBytesToReadableFormat,
  convertBytesToSize,
  getInstallmentAmount,
  parseStringToFloat,
  twoDigits,
} from "./numbers";
export { appendNew, pageAfterRemoval } from "./pages";
export { constructPricingValidity } from "./pricing";
export { entriesOf, isRecord, type PlainRecord } from "./record";
export { getTimeFromNow } from "./relativeTime";
export { noteTimeAtSchool, timeAtSchool, watchSchoolClock } from "./schoolTime";
export { shuffleBySeed } from "./shuffle";
export { getSlideNumber, type SlideFile } from "./slides";
export { appendTavoTableClassToText } from "./tableClass";
export { openingTestInNewWindow, openQuizPlayer } from "./testWindow";
export {
  capitaliseText,
  capitaliseWords,
  checkIsValidEmail,
  getUserFirstName,
  isValidUrl,
  matchAndReplaceValueInString,
  safeJsonParse,
} from "./text";
export { searchTitles } from "./titleSearch";
export { constructWebview, getWebviewStyle } from "./webDocument";
export { readWritten, writeTyped } from "./written";
