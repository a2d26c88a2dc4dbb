/*
 * Converts the content attached to a post, such as a course, quiz, lesson or question, into the
 * forms that two store bundles expect. `toContent` fills a fixed set of fields and passes nested
 * records to a converter for each kind. `toContentDetails` mainly renames keys with `camelCased`,
 * then overrides the nested records, whose own keys that renaming leaves alone. The functions
 * share no state, so they can be called in any order.
 */
import { CourseAccessType, CourseType, MockTestStatus, OfflineQuizEvaluationStatus } from "@/core/enums";
import { DIFFICULTY_LEVEL, QuizTakeMode } from "@/core/quiz";
import { entriesOf, isRecord, type PlainRecord, s3ToCdnUrlConverter as toCdnUrl } from "@/core/utils";
import type {
  FeedContentDetails,
  FeedQuizDetails,
  FeedsEmbeddedCourseData,
  FeedsEmbeddedLessonData,
  FeedsEmbeddedQuestionData,
  UserQuizDetailedData,
} from "../feeds/models";
import type { ContentAnswer, PostQuizAnswer, QuizAttemptAnswer } from "./answers";

/** Status of a course if the response contains no status. */
const INVALID_STATUS = 100;

/**
 * Renames the top level only, so nested records keep the server's names until they are converted
 * themselves. `course_is_free` becomes `courseIsFree`, and a name without underscores, such as
 * `nmark`, stays as it is. If two names turn out the same, the later value wins.
 */
const camelCased = (sent: object): PlainRecord =>
  Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [
      name.replace(/_+(\w)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );

/**
 * `||` replaces zeros as well as missing values. A numeric score of 0 becomes the string "0",
 * `retakes` of 0 becomes 1, and a `time_taken` of 0 becomes null. Only `status` has no fallback
 * and can be undefined.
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
 * A quiz without a status counts as unpublished, and one without a mode as online. A `max_retakes`
 * of 0 gives null, just like a missing limit.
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
 * The record is untyped, so ids and enum values go through `Number`, which accepts "12" as well as
 * 12. Anything that gives NaN or 0 ends in the fallback after `||`.
 */
function toCourse(sent: PlainRecord): FeedsEmbeddedCourseData {
  // Turns an empty string into null, so that readers have a single case for missing text. The cast
  // converts nothing, so a value of another type passes through unchanged.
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

function toLesson(sent: PlainRecord): FeedsEmbeddedLessonData {
  // Takes four fields out of the rest, so that they appear in the result only under their new
  // names. For example, `is_trial` first becomes `isTrial` and then `isTrialLesson`.
  const { id, duration, isTrial, updatedAt, ...lesson } = camelCased(sent);
  const renamed = { lessonId: id, totalDuration: duration, isTrialLesson: isTrial, lastUpdatedAt: updatedAt };
  // There are no defaults here, so a lesson without an id gets an undefined `lessonId`.
  return { ...lesson, ...renamed } as FeedsEmbeddedLessonData;
}

/**
 * The camel-cased copy is spread first, so that the fields after it win where names collide: the
 * converted `choices` replace the raw ones. The copied fields remain too, so the result has both
 * `nmark` and `negativeMark`.
 */
function toQuestion(sent: PlainRecord): FeedsEmbeddedQuestionData {
  return {
    ...camelCased(sent),
    answerDescription: toCdnUrl(sent.ans_description),
    lessonAnswerDescription: toCdnUrl(sent.ans_description_lesson),
    choices: toCdnUrl(sent.choices),
    negativeMark: sent.nmark,
    noOfCorrectsAnswer: sent.no_of_corrects,
    noOfInCorrects: sent.no_of_incorrects,
    noOfUnAttempts: sent.no_of_unattempts,
    positiveMark: sent.pmark,
    qTag: sent.qtag,
    qText: toCdnUrl(sent.qtext),
    qType: sent.qtype,
  } as FeedsEmbeddedQuestionData;
}

/** Converts the content of a post, such as its course or quiz, for the `feedsData` store bundle. */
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

/**
 * Unlike `toQuiz`, this sets no default values, and a quiz without attempts gets an undefined
 * `userQuizData` instead of an empty list. That field has to come after the spread, because
 * `camelCased(quiz)` already carries the attempts under the server's names.
 */
function toFirstQuiz(quizzes: ContentAnswer["quizzes"]) {
  const [quiz] = entriesOf(quizzes);
  if (!quiz) return undefined;
  const attempts = entriesOf(quiz.user_quiz_data).map(camelCased);
  return {
    ...camelCased(quiz),
    difficultyLevel: quiz.level,
    userQuizData: attempts.length ? attempts : undefined,
  };
}

/**
 * Converts the content of a post, such as its course or quiz, for the `newsfeedData` store bundle. The fields
 * are also kept under their original names, because the page that explains a question's answer reads them.
 */
export const toContentDetails = (sent: ContentAnswer): PlainRecord => ({
  ...sent,
  ...camelCased(sent),
  quizzes: toFirstQuiz(sent.quizzes),
  course: isRecord(sent.course) ? camelCased(sent.course) : undefined,
  lesson: camelCased(sent.lesson ?? {}),
});
