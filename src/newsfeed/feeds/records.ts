/*
 * Turns the server's answers about posts, post types and post contents into the app's models.
 * `toPost`, `toPostType` and `toContent` are separate entry points; `toContent` hands each
 * embedded part to its own mapper, and a quiz maps its attempts in turn. Most fields use `||` for
 * the fallback, so an empty string, 0 and false are replaced just like a missing value. Lessons
 * and questions are different: they are only renamed and get no fallbacks.
 */
import { apiErrorCodes } from "@/core/constants";
import {
  CourseAccessType,
  CourseType,
  MockTestStatus,
  OfflineQuizEvaluationStatus,
  PostContentTypes,
} from "@/core/enums";
import { DIFFICULTY_LEVEL, QuizTakeMode } from "@/core/quiz";
import {
  decodeEscapes,
  entriesOf,
  getTimeFromNow,
  isRecord,
  type PlainRecord,
  s3ToCdnUrlConverter,
  safeJsonParse,
} from "@/core/utils";
import type { ContentAnswer, PostAnswer, PostQuizAnswer, PostTypeAnswer, QuizAttemptAnswer } from "./answers";
import type {
  AllPostDetailedData,
  FeedContentDetails,
  FeedQuizDetails,
  FeedsEmbeddedCourseData,
  FeedsEmbeddedLessonData,
  FeedsEmbeddedQuestionData,
  FeedsError,
  PostTypeDetailedData,
  UserQuizDetailedData,
} from "./models";

/** Of a course that tells no status. */
const INVALID_STATUS = 100;

/** The body of a document's post is a reference to it. */
export function getPdfUrl(content?: string | null): string | undefined {
  // A body of {"pdfUrl": "a.pdf"} gives "a.pdf", and an object without `pdfUrl` gives undefined.
  // An empty body isn't parsed at all and ends in the empty string below, as does a body that
  // isn't an object.
  const reference = content ? safeJsonParse(content) : undefined;
  if (isRecord(reference)) return reference.pdfUrl as string | undefined;
  console.log("PDF not found");
  return "";
}

/** Only a post's own answer names its kind; in a list a PDF's reference stays a text. */
const contentOf = (content: string | null | undefined, kind?: string) =>
  kind === PostContentTypes.PDF ? getPdfUrl(content) : decodeEscapes(content ?? "") || null;

/**
 * Requires the id and at least one field in the author object. An id of 5 with an empty object
 * gives null, so no nameless author is shown.
 */
const authorOf = ({ teacher_id, teacher }: PostAnswer): AllPostDetailedData["authorDetails"] =>
  teacher_id && teacher && Object.keys(teacher).length
    ? { authorId: teacher.id, authorName: teacher.name, authorImage: teacher.profile_photo_file_name }
    : null;

/**
 * `kind` only decides how the body is read; the stored `contentType` comes from the answer itself.
 * With a null `like_count` and an empty `featured_image`, the post gets 0 and null. Fields without
 * a fallback, such as `post_type_id`, keep undefined, so a missing value can be told from 0.
 */
export function toPost(sent: PostAnswer, kind?: string): AllPostDetailedData {
  return {
    totalDownloadCount: sent.download_count || 0,
    feedThumbnailImage: sent.featured_image || null,
    feedThumbnailVideo: sent.cover_video || null,
    id: sent.id,
    isDiscussionEnabled: sent.is_discussion_enabled || false,
    totalLikedCount: sent.like_count || 0,
    metaTitle: sent.meta_title || null,
    isPinnedPost: sent.pinned || false,
    postTypeId: sent.post_type_id,
    contentType: sent.content_type || "invalid",
    publishedAt: sent.published_at,
    createdAt: sent.created_at,
    publishedAtDisplayText: sent.published_at ? getTimeFromNow(sent.published_at) : "",
    publishedContent: s3ToCdnUrlConverter(contentOf(sent.published_content, kind) as string),
    slugTitle: decodeEscapes(sent.slug ?? ""),
    feedSummary: sent.summary || null,
    authorId: sent.teacher_id || null,
    authorDetails: authorOf(sent),
    title: decodeEscapes(sent.title ?? ""),
    totalComments: sent.comment_count || 0,
    contentId: sent.content_id || 0,
    publishedStatus: sent.status,
  };
}

/**
 * The counts are supplied by the caller, because they aren't read from the post type's answer. A
 * type without a content type counts as an article, whereas a post without one becomes "invalid".
 */
export const toPostType = (
  sent: PostTypeAnswer,
  counts: Pick<PostTypeDetailedData, "totalPublishedPosts" | "totalDraftPosts">,
): PostTypeDetailedData => ({
  contentType: sent.content_type || PostContentTypes.ARTICLE,
  icon: sent.icon || null,
  id: sent.id || 0,
  image: sent.image || null,
  name: sent.type_name || "ARTICLE",
  postViewType: sent.view_type || null,
  ...counts,
  belongsTo: sent.belongs_to || null,
  description: sent.description || null,
});

/**
 * Without an argument this gives the neutral error: the unknown code and no message. An error code
 * of 0 or an empty one is replaced by the unknown code as well.
 */
export const toError = (
  error?: { errorCode?: number | string; errorMessage?: string | null } | null,
): FeedsError => ({
  errorCode: error?.errorCode || apiErrorCodes.UNKNOWN_ERROR,
  errorMessage: error?.errorMessage || null,
});

/**
 * A score of 0 becomes the string "0", while a negative score such as -2 is kept as a number.
 * `retakes` is 1 if it is missing or 0. Null stands for a missing or zero speed and time taken.
 */
const toAttempt = (sent: QuizAttemptAnswer): UserQuizDetailedData => ({
  accuracy: sent.accuracy || 0,
  totalQuestionAnswered: sent.answered || 0,
  attempt: sent.attempt || 0,
  totalCorrectedQuestion: sent.correct || 0,
  evaluationStatus: sent.evaluation_status || OfflineQuizEvaluationStatus.UNASSIGNED,
  userQuizId: sent.id || 0,
  isQuizPaused: sent.is_quiz_paused || false,
  totalQuestionEvaluationPending: sent.qn_eval_pending || 0,
  isEvaluationPending: (sent.qn_eval_pending ?? 0) > 0,
  randomizationSetId: sent.random_set_id || null,
  retakes: sent.retakes || 1,
  totalScore: sent.score || "0",
  speed: sent.speed || null,
  startTime: sent.start_time || null,
  status: sent.status,
  submittedTime: sent.submitted_time || null,
  timeTaken: sent.time_taken || null,
});

/**
 * A quiz without a status counts as unpublished, one without a mode as online and one without a
 * level as easy. For `max_retakes`, both 0 and a missing value give null.
 */
const toQuiz = (sent: PostQuizAnswer): FeedQuizDetails => ({
  totalAttempt: sent.attempt || 0,
  courseId: sent.course_id || 0,
  totalDuration: sent.duration || 0,
  quizEndTime: sent.end_time || null,
  quizId: sent.id || 0,
  quizLessonId: sent.lesson_id || 0,
  quizDifficultyLevel: sent.level || DIFFICULTY_LEVEL.EASY,
  totalMarks: sent.marks || "0",
  maximumRetakesAllowed: sent.max_retakes || null,
  quizMode: sent.mode || QuizTakeMode.Online,
  totalQuestion: sent.qcount || 0,
  resourceQuizId: sent.resource_quiz_id || 0,
  quizResultTime: sent.result_time || null,
  quizStartTime: sent.start_time || null,
  quizPublishedStatus: sent.status || MockTestStatus.UNPUBLISHED,
  userQuizData: entriesOf(sent.user_quiz_data).map(toAttempt),
  title: sent.title || null,
});

/**
 * The answer is an untyped record, so numbers are converted here. An `access_type` of "2" becomes
 * 2, while a missing value, 0 or text that isn't a number falls back to INVALID.
 */
function toCourse(sent: PlainRecord): FeedsEmbeddedCourseData {
  // The cast doesn't convert anything. It only replaces empty and missing values with null.
  const text = (name: string) => (sent[name] as string) || null;
  const seoTitle = text("seo_title");
  return {
    courseId: Number(sent.id) || 0,
    seoTitle,
    accessType: Number(sent.access_type) || CourseAccessType.INVALID,
    courseAccessType: Number(sent.course_access_type) || CourseAccessType.INVALID,
    courseType: Number(sent.course_type) || CourseType.INVALID,
    courseDescription: text("description"),
    dripType: sent.drip_type || null,
    courseEndDate: text("end_date"),
    endTime: text("end_time"),
    examDate: text("exam_date"),
    imageUrl: text("image_url"),
    isFreeCourse: Boolean(sent.is_free),
    promoUrl: text("promo_url"),
    courseRating: (sent.rating as number) || "0",
    resultTime: text("result_time"),
    courseSeoTitle: seoTitle,
    shortDescription: text("short_description"),
    startTime: text("start_time"),
    publishedStatus: Number(sent.status) || INVALID_STATUS,
    courseTitle: text("title"),
    courseValidity: (sent.validity as number) || null,
  };
}

/** Fields under the names that the app gives them. */
const rename =
  <Known>(names: { [Name in keyof Required<Known>]: string }, rewritten: readonly string[] = []) =>
  (sent: PlainRecord): Known =>
    Object.fromEntries(
      Object.entries<string>(names).map(([name, key]) => [
        name,
        rewritten.includes(name) && typeof sent[key] === "string"
          ? s3ToCdnUrlConverter(sent[key])
          : sent[key],
      ]),
    ) as Known;

/**
 * The type of `rename` demands a server name for each field of the model, so a field added to
 * `FeedsEmbeddedLessonData` doesn't compile until it is listed here. A field that the server
 * leaves out is still a key of the result, with the value undefined.
 */
const toLesson = rename<FeedsEmbeddedLessonData>({
  courseId: "course_id",
  description: "description",
  dripDate: "drip_date",
  dripDay: "drip_day",
  totalDuration: "duration",
  lessonId: "id",
  isTrialLesson: "is_trial",
  lessonData: "lesson_data",
  lessonType: "lesson_type",
  longDescription: "long_description",
  quizId: "quiz_id",
  resourceLessonId: "resource_lesson_id",
  sectionId: "section_id",
  shortDescription: "short_description",
  status: "status",
  thumbnailFileName: "thumbnail_file_name",
  lastUpdatedAt: "updated_at",
});

/**
 * The second argument lists the fields whose storage URLs are rewritten to CDN URLs. It uses the
 * app's names, so it has to say `qText` and not `qtext`. Only strings are rewritten: `choices`
 * sent as an array passes through unchanged.
 */
const toQuestion = rename<FeedsEmbeddedQuestionData>(
  {
    answerDescription: "ans_description",
    lessonAnswerDescription: "ans_description_lesson",
    answer: "answer",
    choices: "choices",
    duration: "duration",
    id: "id",
    instruction: "instruction",
    isMultiAnswer: "is_multi_answer",
    lessonId: "lesson_id",
    level: "level",
    negativeMark: "nmark",
    noOfCorrectsAnswer: "no_of_corrects",
    noOfInCorrects: "no_of_incorrects",
    noOfUnAttempts: "no_of_unattempts",
    partialCorrects: "partial_corrects",
    partialMarkingEnabled: "partial_marking_enabled",
    positiveMark: "pmark",
    qnTag: "qn_tag",
    qnType: "qn_type",
    qTag: "qtag",
    qText: "qtext",
    qType: "qtype",
    questionGroupId: "question_group_id",
    questionPoolId: "question_pool_id",
    testCount: "test_count",
    timeTaken: "time_taken",
  },
  ["answerDescription", "lessonAnswerDescription", "choices", "qText"],
);

/**
 * Each embedded part is null if the server sends none, so callers can check which kind of content
 * a post has. Only the first quiz is used, and an empty quiz list gives null too.
 */
export const toContent = (sent: ContentAnswer): FeedContentDetails => ({
  parentProductId: sent.course_id || 0,
  isParentProductIsFree: sent.course_is_free || false,
  endDate: sent.end_date || null,
  isCourseBought: sent.is_bought || false,
  isCourseEnrolled: sent.is_enrolled || false,
  signedUrl: sent.signed_url || null,
  urlToken: sent.url_token || null,
  question: sent.question ? toQuestion(sent.question) : null,
  course: sent.course ? toCourse(sent.course) : null,
  quizzes: sent.quizzes?.[0] ? toQuiz(sent.quizzes[0]) : null,
  lesson: sent.lesson ? toLesson(sent.lesson) : null,
});
