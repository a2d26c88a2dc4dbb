export * from "./constants";
export { checkIsCourseExpired, getEnrollmentState, isTrialOver } from "./conversion/access";
export type { MemberAnswer } from "./conversion/answers";
export { changeTrailSignedUrlToPaid, checkIsSTHLesson } from "./conversion/signedAddresses";
export { readTestSlideName } from "./conversion/testSlides";
export {
  getColorAndTopic,
  getColorAndTopicSwot,
  getTestSeriesStatusCount,
} from "./conversion/topicAnalytics";
export { checkRootPathForMedia } from "./lesson-files/contentFolder";
export { isSlideDownloadable, isSlideFetched } from "./lesson-files/downloadable";
export { skipsHighestPictures } from "./lesson-files/downloadQuality";
export { getAllFilesToDownload } from "./lesson-files/downloadRequest";
export { getCourseidFromVirtualId, getFileId, getVirtualCourseId } from "./lesson-files/fileKeys";
export { getAllFileSetsOfSlide } from "./lesson-files/fileSets";
export type * from "./lesson-files/models";
export { constructSlideDataForLessonPlay, type PlayableLesson } from "./lesson-files/playRecords";
export { requestSignature } from "./lesson-files/signature";
export { convertTimeStringToSeconds, formatTimeStringToHHMMSS } from "./lesson-files/times";
export type * from "./models/certificates";
export type * from "./models/extras";
export { makeSlides } from "./models/makeSlides";
export type * from "./models/playing";
export type * from "./models/product";
export type * from "./models/quizzes";
export type * from "./models/recentAccess";
export type * from "./models/reviews";
export type * from "./models/routeParams";
export type * from "./models/syllabus";
export type * from "./models/times";
export type * from "./models/ways";
export {
  checkIsExpired,
  FindMockTestStatus,
  findTestStatus,
  getOverallValidity,
  isEnrollmentStateFreeOrPurchased,
  isProductEnrolledOrPurchased,
  validityCheck,
} from "./status/productStatus";
export { getPlayTimeState } from "./watch-time/playTime";
export { forgetStreaksOfOtherDays } from "./watch-time/streakDay";
export { lessonTypeForAnalytics } from "./watch-time/watchedKinds";
