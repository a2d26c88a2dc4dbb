import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus, notifications } from "@/core/constants";
import type { CourseType, EnrollmentState, LessonPositionType, LessonsType } from "@/core/enums";
import type { Bare } from "@/core/store";
import type { achievementsActions, coursesActions as actions, courseAnalyticsActions } from "../../constants";
import type { ProductAnswer } from "../../conversion/answers";
import type {
  AccessingLesson,
  AccessingLessonRequest,
  LessonPlayerData,
  PlayerErrorNotice,
  PlayStartNotice,
  PlayTimeRestrictions,
  StreakAchievement,
  StreakRecord,
  WatchTimeReport,
} from "../../models/playing";
import type { Course, CourseDetails } from "../../models/product";
import type { SubscriptionAccessDetails } from "../../models/productFacts";
import type { MockTests, TestSeriesStats } from "../../models/quizzes";
import type { RecentAccess } from "../../models/recentAccess";
import type { Lesson, Lessons, Sections, Slides } from "../../models/syllabus";
import type { AccessWay, Ownership } from "../../models/ways";
import type { PlayTimeRecord } from "../../watch-time/playTime";
import type { LessonLock } from "./lessonState";
import type { AttendanceAnswer } from "./liveLessons";
import type { CoursesData } from "./state";
import type { NamedProduct } from "./titles";

declare global {
  interface StoreStates {
    courses: CoursesData;
  }

  /** Selectors for the course and the bundle on the current screen. Either can be missing. */
  interface StoreSelectors {
    selectCourseData: CoursesData;
    selectAllCoursesDetails: Record<number, Course>;
    selectCurrentCourseId: number;
    selectCurrentCourseDetails: CourseDetails | null;
    selectCurrentCourseFetchStatus: FetchStatus;
    selectCurrentCourseAccessDataFetchStatus: FetchStatus;
    selectCurrentCourseError: RequestFailure | null;
    selectCurrentCourseTitle: string | null;
    selectCurrentCourseSeoTitle: string | null;
    selectCurrentCourseType: CourseType | null;
    /** The bundle or batch that is open, or the bundle through which the learner has access to the course. */
    selectCurrentBundleId: number;
    selectCurrentBundleDetails: CourseDetails | null;
    selectCurrentBundleFetchStatus: FetchStatus;
    selectCurrentBundleError: RequestFailure | null;
    selectCurrentBundleTitle: string | null;
    selectCurrentBundleSeoTitle: string | null;
    selectCurrentProductDetails: CourseDetails | null;
    selectCurrentProductType: CourseType | null;
    selectIsCurrentProductFromBundlde: boolean;
    selectAllBundleCourseIds: number[];
    selectSeoToIdFetchStatus: FetchStatus;
    selectSeoToIdFetchError: RequestFailure | null;
    /** Product names from the URL whose ids are still unknown. */
    selectUnknownTitles: string[];
    selectTestSeriesStats: TestSeriesStats | null;
    selectPromoVideoTimeStamp: number | undefined;
    selectUpdateJoinLinkTimer: boolean;
    /** The bundle id from the route, or the id that was looked up for the bundle's name. */
    selectCurrentParamsBundleId: number;
    selectCurrentParamsAccessibleBundleId: number;
    selectCurrentCourseSeo: string | null;
    selectCurrentBundleSeo: string | null;
    selectCurrentProductBundleType: string;
    selectIsBundleScreen: boolean;
    selectIsFetchingCourseData: boolean;
    selectCurrentCourseMockTests: MockTests | null;
    selectCurrentTestSeriesAnalyticsSectionId: number;
    selectCourseAnalyticsData: Record<string, unknown>;
  }

  /** Selectors for streaks, and for achievements that are earned by watching lessons. */
  interface StoreSelectors {
    selectIsLearnerAchievementsEnabled: boolean;
    selectStreakAchievementDetails: StreakAchievement;
    selectStreakPersistedData: StreakRecord | undefined;
    selectStreakFetchStatus: FetchStatus;
    selectCurrentStreak: number;
  }

  /** Selectors for the learner's access to the open course. */
  interface StoreSelectors {
    selectUserEnrollmentState: EnrollmentState;
    /** Whether the learner has full access to the product in view. Purchase offers are only shown once this is known. */
    selectOwnership: Ownership;
    /**
     * Whether the open course is being fetched and its loaded details can't serve until then, because they lack the
     * lesson to open or report that access has ended.
     */
    selectIsCurrentCourseAwaited: boolean;
    /** Whether the learner's access to the open course is about to be requested. */
    selectIsCourseAccessDue: boolean;
    selectHasAccessToPlay: boolean;
    selectShowEnrollButton: boolean;
    selectIsCourseFree: boolean;
    selectIsBundleFree: boolean;
    selectIsCourseExpired: boolean;
    /** Whether the learner's trial or free plan has expired and the learner never paid for the product. */
    selectIsTrialOver: boolean;
    selectIsCoursePrivate: boolean;
    selectIsCourseAvailableForTrial: boolean;
    selectIsCourseNotInSubscription: boolean;
    selectIsSellIndividualEnabled: boolean;
    selectCurrentSubscriptionAccessDetails: SubscriptionAccessDetails;
    selectCanDownloadCourse: boolean;
    selectCanOnlineStreamCourse: boolean;
    selectCurrentCourseHasAccessToPlayOnCurrentDevice: boolean;
    selectCurrentCourseContentSignedUrl: string | null;
    selectCurrentCourseDownloadSignedUrl: string | null;
    selectCourseUploadToken: string;
    selectBundleUploadToken: string;
    selectCurrentCoursePlayTimeRestrictionDetails: PlayTimeRestrictions | null;
    selectCurrentCourseTotalAllocatedTime: number;
    /** Null if no lesson is open. */
    selectShouldCurrentLessonShowPlayTime: boolean | null;
  }

  /** Selectors for the open lesson, and for the lessons and sections of its course. */
  interface StoreSelectors {
    selectCurrentCourseSections: Sections;
    selectCurrentCourseLessons: Lessons | null;
    selectHasNoLessons: boolean;
    selectCurrentAccesingLessons: Record<number, AccessingLesson>;
    selectLastAccessedLessons: Record<number, AccessingLesson>;
    selectLastAccessedLesson: AccessingLesson | null;
    /** Status of the request to unlock a lesson, in courses whose lessons must be completed in order. */
    selectContentAccessFetchStatus: FetchStatus;
    selectCurrentCourseSectionId: number;
    selectCurrentSectionTitle: string | null;
    selectCurrentLessonId: number;
    selectCurrentTestSeriesLessonId: number;
    selectCurrentLessonDetails: Lesson | null;
    selectCurrentTestSeriesLessonDetails: Lesson | null;
    selectCurrentLessonDescriptions: { shortDescription: string; longDescription: string } | null;
    selectFreeLessonIds: number[];
    selectLiveLessonDetails: Record<string, unknown>;
    selectLiveLessonDetailsFetchStatus: FetchStatus;
    selectliveLessonDetailsFetchError: RequestFailure;
    selectCurrentLessonTitle: string | null;
    selectCurrentLessonType: LessonsType | null;
    selectCurrentLessonSlides: Slides | null;
    selectCurrentLessonPosition: LessonPositionType | null;
    selectPlayerDataOfCurrentLesson: LessonPlayerData | null;
    selectInitialSlideIndexForPayer: number;
    selectInitialSlideSeekPosForPayer: number;
    selectIsAutoPlayEnabledForLesson: boolean;
    selectAutoScrollLessonTs: number;
  }

  interface StoreMessages {
    [notifications.UPDATE_RECENTLY_ACCESSED_PRODUCT]: { payload: RecentAccess };
    [actions.COURSE_FETCH]: { payload: { courseId: number } };
    [actions.COURSE_FETCH_SUCCESS]: {
      response: ProductAnswer;
      courseId: number;
      /** Whether the product was opened inside a bundle. */
      isBundledCourse: boolean;
      /** The subscription that gives or offers access to the product, or 0. */
      accessBundleId: number;
      currentScreen: string | null;
      /** The rest of the course's allowed play time, as counted on this phone. */
      ctData: Partial<PlayTimeRecord>;
      subscriptionAccessDetails?: SubscriptionAccessDetails;
      navigationPrevScreen?: string | null;
      currentCourseCompletionStats?: number[] | null;
    };
    [actions.COURSE_FETCH_FAILED]: { courseId: number } & Failed;
    [actions.COURSE_ACCESS_DATA_FETCH]: { courseId: number };
    [actions.COURSE_ACCESS_DATA_FETCH_SUCCESS]: { courseId: number; response: AccessWay[] };
    [actions.COURSE_ACCESS_DATA_FETCH_FAILED]: { courseId: number } & Failed;
    [actions.RESTORE_COURSE_DETAILS_FROM_CACHE]: Bare;
    [actions.COURSES_RESTORE_FROM_CACHE_SUCCESS]: Bare;
    [actions.GET_ID_FOR_SEO_TITLE]: Bare;
    [actions.GET_ID_FOR_SEO_TITLE_SUCCESS]: { response: NamedProduct[] };
    [actions.GET_ID_FOR_SEO_TITLE_FAILED]: Failed;
    [actions.UPDATE_PROMO_VIDEO_TIMESTAMP]: Bare;
    [actions.UPDATE_JOIN_LINK_TIMER]: Bare;
  }

  /** Actions about lessons. */
  interface StoreMessages {
    [actions.SET_CURRENT_ACCESSING_LESSON]: { payload: AccessingLessonRequest };
    [actions.LESSON_CHANGED]: { lessonId?: number; currentBookMarkIdTs?: number; isAutoPlay?: boolean };
    [actions.UPDATE_CURRENT_LESSON_STATE]: { payload: LessonLock };
    [actions.CONTENT_ACCESS_FETCH]: Bare;
    [actions.CONTENT_ACCESS_FETCH_SUCCESS]: Bare;
    [actions.CONTENT_ACCESS_FETCH_FAILED]: Bare;
    [actions.SET_LIVE_LESSON_ATTENDANCE]: { response: AttendanceAnswer };
    [actions.GET_LIVE_LESSON_DETAILS]: Bare;
    [actions.GET_LIVE_LESSON_DETAILS_SUCCESS]: { response: Record<string, unknown> };
    [actions.GET_LIVE_LESSON_DETAILS_FAILED]: Failed;
    [actions.NOTIFY_ON_PLAYER_PLAY_INITIATED]: { data: PlayStartNotice };
    [actions.NOTIFY_ON_PLAYER_ERROR_CAPTURED]: { data: PlayerErrorNotice };
    [courseAnalyticsActions.COURSE_TIME_CONSUMED]: { data: WatchTimeReport; learnerId?: number };
    [achievementsActions.ACHIEVEMENT_TRACKED]: { data: StreakRecord };
    [actions.UPDATE_LEADER_BOARD]: Bare;
    [actions.UPDATE_LEADER_BOARD_SUCCESS]: { data: StreakRecord; response: { current_streak: number } };
    [actions.UPDATE_LEADER_BOARD_FAILED]: { error: string };
  }

  interface StoreActions {
    doFetchCourseDetails(courseId: number): Promise<void>;
    doFetchCourseAccessData(courseId: number, isContentPreview?: boolean): Promise<void>;
    doGetIdForSeoTitle(titles: string[]): Promise<void>;
    doRestoreCourseDataFromCache(): Promise<void>;
    doFetchLiveLessonDetails(lessonId: number): Promise<void>;
    /** Marks a product as stale, so that it is fetched again. */
    doClearCourseData(courseId: number): void;
    doSetCurrentAccessingLesson(request?: AccessingLessonRequest, lessonId?: number): void;
    doUpdateRecentlyAccessedCourse(product: RecentAccess): void;
    doUpdatePromoVideoTimeStamp(): void;
    doUpdateJoinLinkTimer(): void;
    doReportCourseAnalytics(report: WatchTimeReport): void;
    doReportAchievementsAnalytics(report: WatchTimeReport, userId: number): Promise<void>;
    doStoreCourseEngagement(
      bundleId: number,
      achievementId: number,
      lessonId: number,
      productId: number,
      userId: number,
      score: number,
      streaks: StreakRecord,
    ): Promise<void>;
    doSetLiveLessonAttendance(lessonId: number, userId?: number | string): Promise<void>;
    doRegisterZoomLiveClass(
      lessonId: number,
      onSuccess?: (answer: unknown) => void,
      onFailure?: (error: RequestFailure) => void,
    ): Promise<void>;
    doNotifyOnPlayerError(error: PlayerErrorNotice): void;
    doNotifyOnPlayerPlayInitiated(play: PlayStartNotice): void;
  }
}
