/*
 * Describes the newsfeed state and the records in it. `FeedsState` is the root: lists hold post
 * ids, while the posts themselves are in records keyed by id, so showing a list means looking up
 * each id. Details of opened posts are kept apart under the post's slug. The `fetchStatus` fields
 * drive loading: navigation sets one to IDLE, a reactor then asks for the data, and the reducer
 * stores the outcome. These are types only, so nothing here checks a server answer at run time;
 * the fallbacks come from the mappers in `records.ts`.
 */
import type { FetchStatus } from "@/core/constants";
import type { LoadKind } from "./constants";

export interface AllPostDetailedData {
  totalDownloadCount: number;
  /**
   * Null also stands for an empty string from the server, so a null check is enough before showing
   * the image.
   */
  feedThumbnailImage: string | null;
  feedThumbnailVideo: string | null;
  id: number;
  isDiscussionEnabled: boolean;
  totalLikedCount: number;
  metaTitle: string | null;
  isPinnedPost: boolean;
  /**
   * Copied without a fallback, like the dates and `publishedStatus` below, so undefined means that
   * the server sent nothing.
   */
  postTypeId?: number;
  contentType: string;
  publishedAt?: string;
  createdAt?: string;
  /** Age of the post when it was loaded, for example "2 hours ago". */
  publishedAtDisplayText: string;
  /** HTML, the URL of a document or the votes of a poll, depending on the kind of post. */
  publishedContent: string | null | undefined;
  /** Identifies the post in URLs. */
  slugTitle: string;
  feedSummary: string | null;
  authorId: number | null;
  /**
   * Null unless the server sends both an author id and a non-empty author object. `authorId` can
   * therefore be set while this is null.
   */
  authorDetails: { authorId?: number; authorName?: string; authorImage?: string | null } | null;
  title: string;
  totalComments: number;
  /**
   * 0 if the server names no content for the post.
   */
  contentId: number;
  publishedStatus?: number;
}

export interface PostTypeDetailedData {
  contentType: string;
  icon: string | null;
  id: number;
  image: string | null;
  name: string;
  postViewType: string | null;
  totalPublishedPosts: number;
  totalDraftPosts: number;
  belongsTo: string | null;
  description: string | null;
}

/**
 * An error object can be present without a failure, because navigation clears an error by storing
 * `toError()` instead of removing it. Use `fetchStatus` to find out whether a fetch failed.
 */
export interface FeedsError {
  errorCode: number | string;
  errorMessage: string | null;
}

export interface FeedsList {
  fetchStatus: FetchStatus;
  /**
   * Tells a first load from a refresh. A list that still has posts is refetched as REFRESH, and an
   * emptied list is marked as REFRESH too.
   */
  fetchType: LoadKind;
  totalPages: number;
  /**
   * Goes back to 0 when a category change empties the list, together with `totalPages`.
   */
  currentPage: number;
  postIds: number[];
  pinnedPostIds: number[];
  error: FeedsError;
  totalMatchedRecords?: number;
}

/** The posts of one type. `sliderPostIds` are the live videos in the carousel above the list. */
export interface PostTypesFeedsData extends FeedsList {
  sliderPostIds: number[];
}

export interface UserQuizDetailedData {
  accuracy: number;
  totalQuestionAnswered: number;
  attempt: number;
  totalCorrectedQuestion: number;
  evaluationStatus: number;
  userQuizId: number;
  isQuizPaused: boolean;
  totalQuestionEvaluationPending: number;
  /**
   * Derived from the count above: 3 pending questions give true, 0 or a missing count gives false.
   */
  isEvaluationPending: boolean;
  randomizationSetId: number | null;
  retakes: number;
  /**
   * The string "0" if the score is missing or 0, otherwise the value as sent. Convert it before
   * adding, since "0" + 5 is "05".
   */
  totalScore: number | string;
  speed: number | null;
  startTime: string | null;
  status?: number;
  submittedTime: string | null;
  timeTaken: number | null;
}

export interface FeedQuizDetails {
  totalAttempt: number;
  courseId: number;
  totalDuration: number;
  quizEndTime: string | null;
  quizId: number;
  quizLessonId: number;
  quizDifficultyLevel: number;
  totalMarks: number | string;
  maximumRetakesAllowed: number | null;
  quizMode: number;
  totalQuestion: number;
  resourceQuizId: number;
  quizResultTime: string | null;
  quizStartTime: string | null;
  quizPublishedStatus: number;
  /**
   * The learner's attempts at this quiz, one entry for each.
   */
  userQuizData: UserQuizDetailedData[];
  title: string | null;
}

export interface FeedsEmbeddedCourseData {
  courseId: number;
  /**
   * Holds the same value as `courseSeoTitle`, since both are filled from one server field.
   */
  seoTitle: string | null;
  accessType: number;
  courseAccessType: number;
  courseType: number;
  courseDescription: string | null;
  dripType: unknown;
  courseEndDate: string | null;
  endTime: string | null;
  examDate: string | null;
  imageUrl: string | null;
  isFreeCourse: boolean;
  promoUrl: string | null;
  courseRating: number | string;
  resultTime: string | null;
  courseSeoTitle: string | null;
  shortDescription: string | null;
  startTime: string | null;
  publishedStatus: number;
  courseTitle: string | null;
  courseValidity: number | null;
}

/**
 * Lesson and question fields are copied without fallbacks. A missing one stays undefined, whereas
 * most missing course fields become null, 0 or an "invalid" value.
 */
export interface FeedsEmbeddedLessonData {
  courseId?: number;
  description?: string;
  dripDate?: string;
  dripDay?: number;
  totalDuration?: number;
  lessonId: number;
  isTrialLesson?: boolean;
  lessonData?: unknown;
  lessonType?: number;
  longDescription?: string;
  quizId?: number;
  resourceLessonId?: number;
  sectionId?: number;
  shortDescription?: string;
  status?: number;
  thumbnailFileName?: string;
  lastUpdatedAt?: string;
}

export interface FeedsEmbeddedQuestionData {
  answerDescription?: string;
  lessonAnswerDescription?: string;
  answer?: unknown;
  choices?: unknown;
  duration?: number;
  id?: number;
  instruction?: string;
  isMultiAnswer?: boolean;
  lessonId?: number;
  level?: number;
  negativeMark?: unknown;
  noOfCorrectsAnswer?: number;
  noOfInCorrects?: number;
  noOfUnAttempts?: number;
  partialCorrects?: number;
  partialMarkingEnabled?: boolean;
  positiveMark?: unknown;
  qnTag?: unknown;
  qnType?: unknown;
  qTag?: string;
  qText?: string;
  qType?: number;
  questionGroupId?: number;
  questionPoolId?: number;
  testCount?: number;
  timeTaken?: number;
}

/** The course, lesson or quiz that belongs to a post, and the learner's access to it. */
export interface FeedContentDetails {
  parentProductId: number;
  isParentProductIsFree: boolean;
  endDate: string | null;
  isCourseBought: boolean;
  isCourseEnrolled: boolean;
  signedUrl: string | null;
  urlToken: string | null;
  question: FeedsEmbeddedQuestionData | null;
  course: FeedsEmbeddedCourseData | null;
  /**
   * A single quiz despite the plural: the first one that the server sends, or null if there is
   * none.
   */
  quizzes: FeedQuizDetails | null;
  lesson: FeedsEmbeddedLessonData | null;
}

/** Details of an opened post. Most fields are missing until the post has loaded. */
export interface FeedsDetailsData {
  feedId?: number;
  feedSlugId: string;
  categoryIds?: number[];
  tagIds?: number[];
  contentDetails?: FeedContentDetails;
  fetchStatus: FetchStatus;
  fetchType?: LoadKind;
  error?: FeedsError;
}

/**
 * Links a post to the learner's bookmark or like of it. The two ids are different: look up by
 * `postId`, delete by `id`.
 */
export interface BookMarkedPostsData {
  postId: number;
  /** Id of the bookmark or like, needed to delete it. */
  id: number;
}
export type UserLikedPostsData = BookMarkedPostsData;

export interface FeedBookMarksData {
  bookMarkedPosts: Record<number, BookMarkedPostsData>;
  /** Ids of the bookmarked posts. The newest bookmark comes first. */
  bookMarkIds: number[];
  bookMarksSummary: { totalMatchedRecords: number; totalMatchedPages: number; pageNumber: number };
  error?: FeedsError;
}

export interface PostTypesDetails {
  fetchStatus: FetchStatus;
  postTypeById: Record<number, PostTypeDetailedData>;
  /** Post types that have published posts, in the school's order. */
  postTypeAllIds: number[];
  postTypePositions?: number[];
}

export interface FeedsState {
  allPostDetailedData: Record<number, AllPostDetailedData>;
  feedsBookmarksFetchStatus: FetchStatus;
  /**
   * One status for adding and deleting bookmarks. It doesn't tell which post is being updated.
   */
  updateBookMarkPostFetchStatus: FetchStatus;
  feedsBookMarkedPostDetails: Record<number, AllPostDetailedData>;
  /**
   * Set when the learner moves forward to the bookmarks screen. Navigation never clears it, so a
   * pending request survives further screen changes.
   */
  shouldFetchBookmarks: boolean;
  feedBookMarksData: FeedBookMarksData;
  /**
   * Keyed by post id. Only likes of newsfeed posts are added here.
   */
  userLikedPosts: Record<number, UserLikedPostsData>;
  allFeeds: FeedsList;
  postTypesDetails: PostTypesDetails;
  /**
   * A post type has no entry until its list is first needed, so readers must handle undefined.
   */
  postTypesFeeds: Record<number, PostTypesFeedsData>;
  feedsDetails: Record<string, FeedsDetailsData>;
  categoryDetails: Record<number, { categoryId: number; publishedStatus?: number; categoryName?: string }>;
  tagDetails: Record<number, { tagId: number; tagType?: number; tagTitle?: string }>;
  /**
   * 0 if the current route names no post type, so 0 can't serve as the id of a real type.
   */
  currentPostTypeId: number;
  currentPostContentTypeId: number | string | null;
  currentFeedId: number;
  /**
   * Null if the route has no post. Otherwise it is the key of the open post in `feedsDetails`.
   */
  currentFeedSlugId: string | null;
  /** 0 if no category is selected. */
  currentSelectedCategoryId: number;
  /**
   * Emptied on every navigation change, unlike the category, which stays selected.
   */
  currentSelectedTagIds: number[];
}
