import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { type Bundle, doNothing, fetchNothing, stateBundle } from "@/core/store";
import { t } from "@/i18n";
import { EnrollmentState } from "@/ui-mobile/enums";
import type { Sections } from "../models/syllabus";
import "./courses/names";
import { initialCourses } from "./courses/state";

const nothing = () => null;
const no = () => false;
const zero = () => 0;
const noText = () => "";
/** A screen that asks for a product must not wait for it. */
const failed = () => fetchStatus.FAILED;
const noIds: number[] = [];
const noSections: Sections = { sectionDetails: {}, sectionIds: [] };

/** Products in detail, and the learner's access to them. No product is in view yet. */
export const coursesBundle = (): Bundle => ({
  ...stateBundle("courses", initialCourses),

  selectCourseData: (state) => state.courses,
  selectAllCoursesDetails: (state) => state.courses.coursesDetails,
  selectCurrentCourseId: (state) => state.courses.currentCourseId,
  selectIsCurrentProductFromBundlde: (state) => state.courses.isCurrentCourseFromBundle,
  selectSeoToIdFetchStatus: (state) => state.courses.seoToIdFetchStatus,
  selectSeoToIdFetchError: (state) => state.courses.seoToIdFetchError,
  selectPromoVideoTimeStamp: (state) => state.courses.promoVideoTimeStamp,
  selectUpdateJoinLinkTimer: (state) => state.courses.updateTelegramJoinLinkTimer,
  selectServerTimeOffset: (state) => state.courses.serverTimeOffset,
  selectCurrentAccesingLessons: (state) => state.courses.currentAccesingLessons,
  selectLastAccessedLessons: (state) => state.courses.currentAccesingLessons,

  selectCurrentCourseDetails: nothing,
  selectCurrentCourseFetchStatus: failed,
  selectCurrentCourseAccessDataFetchStatus: failed,
  selectCurrentCourseError: nothing,
  selectCurrentCourseTitle: nothing,
  selectCurrentCourseSeoTitle: nothing,
  selectCurrentCourseType: nothing,
  selectCurrentBundleId: zero,
  selectCurrentBundleDetails: nothing,
  selectCurrentBundleFetchStatus: failed,
  selectCurrentBundleError: nothing,
  selectCurrentBundleTitle: nothing,
  selectCurrentBundleSeoTitle: nothing,
  selectCurrentProductDetails: nothing,
  selectCurrentProductType: nothing,
  selectAllBundleCourseIds: () => noIds,
  selectTestSeriesStats: nothing,
  selectIsLearnerAchievementsEnabled: no,

  selectUserEnrollmentState: () => EnrollmentState.INVALID,
  selectHasAccessToPlay: no,
  selectShowEnrollButton: no,
  selectIsCourseFree: no,
  selectIsBundleFree: no,
  selectIsCourseExpired: no,
  selectIsCoursePrivate: no,
  selectIsCourseAvailableForTrial: no,
  selectIsCourseNotInSubscription: no,
  selectIsSellIndividualEnabled: no,
  selectCanDownloadCourse: no,
  selectCurrentCourseHasAccessToPlayOnCurrentDevice: no,
  selectCurrentCourseContentSignedUrl: nothing,
  selectCurrentCourseDownloadSignedUrl: nothing,
  selectCourseUploadToken: noText,
  selectBundleUploadToken: noText,
  selectCurrentCoursePlayTimeRestrictionDetails: nothing,
  selectCurrentCourseTotalAllocatedTime: zero,
  selectShouldCurrentLessonShowPlayTime: nothing,

  selectCurrentCourseSections: () => noSections,
  selectCurrentCourseLessons: nothing,
  selectHasNoLessons: no,
  selectCurrentCourseSectionId: zero,
  selectCurrentSectionTitle: nothing,
  selectCurrentLessonId: zero,
  selectCurrentTestSeriesLessonId: zero,
  selectCurrentLessonDetails: nothing,
  selectCurrentLessonTitle: nothing,
  selectCurrentLessonType: nothing,
  selectCurrentLessonSlides: nothing,
  selectCurrentLessonPosition: nothing,
  selectPlayerDataOfCurrentLesson: nothing,
  selectInitialSlideIndexForPayer: zero,
  selectInitialSlideSeekPosForPayer: zero,
  selectIsAutoPlayEnabledForLesson: no,
  selectAutoScrollLessonTs: zero,

  doFetchCourseDetails: fetchNothing,
  doFetchCourseAccessData: fetchNothing,
  doGetIdForSeoTitle: fetchNothing,
  doClearCourseData: doNothing,
  doSetCurrentAccessingLesson: doNothing,
  doUpdateRecentlyAccessedCourse: doNothing,
  doUpdatePromoVideoTimeStamp: doNothing,
  doUpdateJoinLinkTimer: doNothing,
  doReportCourseAnalytics: doNothing,
  doReportAchievementsAnalytics: fetchNothing,
  doStoreCourseEngagement: fetchNothing,
  doSetLiveLessonAttendance: fetchNothing,
  doRegisterZoomLiveClass: (_lessonId, _onSuccess, onFailure) => async () =>
    onFailure?.({
      errorCode: apiErrorCodes.UNKNOWN_ERROR,
      errorMessage: t("common:errorHead.unexpectedError"),
    }),
  doNotifyOnPlayerError: doNothing,
  doNotifyOnPlayerPlayInitiated: doNothing,
});
