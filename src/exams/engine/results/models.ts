// Models of test results: the learner's own result, and those of others for comparison.
import type { FetchStatus } from "@/core/constants";
import type { PlainRecord } from "@/core/utils";
import type { QuestionAnswer, QuizAnswer, SectionAnswer, UserQuizAnswer } from "../attempt/records/answers";

export interface ReportQuiz extends QuizAnswer {
  marks?: number | string;
  /** JSON list of grades, each with a range of scores in percent. */
  grades?: string | null;
  check_ans?: number | boolean;
  percentile?: boolean;
  allow_retake?: boolean;
  is_leaderboard_enabled?: boolean;
  result_time?: string | null;
  reference_sheet?: unknown;
  supplement_content_id?: number | null;
}

export interface ReportAttempt extends UserQuizAnswer {
  startTime?: string;
  correct?: number;
  partial_corrects?: number;
  wrong?: number;
  score?: number | string;
  time_taken?: number | string;
  speed?: unknown;
  accuracy?: unknown;
  is_latest_attempt?: boolean;
  evaluation_status?: number;
  answer_sheet_url?: string | null;
  revaluation_count?: number;
}

/**
 * Several rows can share an id and differ in `tag_id`, so code that adds up marks or times must
 * first merge the rows. `mergeDuplicates` keeps the data of the first row of each id.
 */
export interface ReportQuestion extends QuestionAnswer {
  tag_id?: number;
}

/**
 * The order of the sections matters. `setQuestionOrdering` walks through them one by one, and a
 * question whose `quiz_section_id` matches none of them is missing from its result.
 */
export interface ReportSection extends SectionAnswer {
  name?: string;
  qcount?: number;
  duration?: unknown;
  marks?: number;
}

/**
 * Answer to the report request, before it is converted into `TestResultDetails`. If
 * `quiz_sections` is null, it is treated like an empty list, so no questions are ordered and no
 * section is chosen for the comparison.
 */
export interface QuizReport {
  quiz: ReportQuiz;
  /**
   * The seed for shuffling comes from the attempt. Without one, `getQsnIdsForSec` returns the
   * questions of a shuffled test unshuffled.
   */
  user_quiz?: ReportAttempt | null;
  questions: ReportQuestion[];
  quiz_sections?: ReportSection[] | null;
  evaluation?: { evaluated_answer_sheet?: string | null; remarks?: string | null } | null;
  course_details?: { course_id?: number; course_certificate_enabled?: boolean } | null;
  result_status?: unknown;
  test_analytics_level?: unknown;
  total_students?: number;
}

/** The answer of the learner or the topper to a question. */
export interface GivenAnswer {
  /**
   * Bit flags, tested with `&` in `outcomeOf`. The flags for correct answers are checked before
   * the one for answered questions. A missing status is read as 0 and counts as skipped.
   */
  questionStatus?: number;
  /** Mark for this answer. It is never negative. For wrong answers, it is subtracted from the score. */
  mark?: number | string;
  time_spent?: number;
  answer?: unknown;
  comment?: string;
  comment_attachment?: unknown;
}
/**
 * Keyed by question id. JSON stores these ids as text, but a lookup by number still works, because
 * JavaScript turns property keys into strings: `answers[1]` finds the entry "1".
 */
export type GivenAnswers = Record<number, GivenAnswer | undefined>;

export interface Analytics {
  totalQsns: number;
  totalMarks: number | string;
  noOfCorrectAns: number;
  noOfIncorrectAns: number;
  noOfSkippedQsn: number;
  /**
   * The marks of correct answers minus those of wrong ones, so it can be negative: a wrong answer
   * with mark 1 and a skipped question give -1.
   */
  securedMarks?: number;
  totalTimeSpent: number;
  timeSpentCorrect: number;
  timeSpentIncorrect: number;
  timeSpentSkipped: number;
  totalPositiveScore: number;
  totalNegativeScore: number;
  totalSkippedScore: number;
  timeSpentEasy: number;
  timeSpentMedium: number;
  timeSpentIntense: number;
  securedMarksOnEasyQuestion: number;
  securedMarksOnMediumQuestion: number;
  securedMarksOnIntenseQuestion: number;
}

export interface BreakdownStats {
  qnIds: number[];
  score: number;
  time: number;
  totalMarks: number;
  noOfCorrectAns: number;
  noOfIncorrectAns: number;
}

export interface AverageBreakdownStats {
  qnIds: number[];
  accuracy: number;
  timeSpent: number;
  score: number;
}

export interface TagLists<Stats> {
  byTagName: Record<string, Stats>;
  allTagNames: string[];
}
export interface DifficultyLevels<Stats> {
  byDifficultyLevel: Record<string, Stats>;
  /**
   * A level can be undefined here, while the keys of `byDifficultyLevel` are strings. Turn a level
   * into a string before looking it up.
   */
  allDifficultyLevels: (number | undefined)[];
}

export interface Category {
  id: number;
  name?: string;
  noOfQns?: number;
  duration?: unknown;
  marks?: number;
  questionIds: number[];
  tagLists: TagLists<BreakdownStats>;
  difficultyLevels: DifficultyLevels<BreakdownStats>;
  analytics: Analytics;
  /**
   * True or absent, rather than false. In the tests, the only section is worth 8 marks: it gets
   * this flag for 7 marks, but not for 6.
   */
  isHighestScore?: boolean;
  isLowestScore?: boolean;
}

export interface AverageDetails {
  byQuestionId: Record<number, number>;
}

export interface Average {
  id: number;
  questionIds: number[];
  accuracy: AverageDetails;
  timeSpent: AverageDetails;
  score: AverageDetails;
  tagLists: TagLists<AverageBreakdownStats>;
  difficultyLevels: DifficultyLevels<AverageBreakdownStats>;
}

/**
 * The keys are section ids, so section 5 of a report is found at `byCategoryId[5]`.
 */
export interface Categories<Section> {
  byCategoryId: Record<number, Section>;
  allCategoryIds: number[];
}

export interface QuestionDetails {
  id: number;
  sectionId?: number;
  marks: unknown;
  userAnswer: unknown;
  categoryId?: number;
  timeSpent: number;
  qnType?: number;
  positiveMark?: unknown;
  negativeMark?: unknown;
  qnTag?: string;
  qnTagDetails: Record<string, string | undefined>[];
  qnStat: number;
  position?: number;
  qText?: string;
  answer: unknown;
  isMultiAns?: boolean | number;
  choices: PlainRecord[];
  attachment: unknown;
  comment: string | null;
  evaluationCriteria: { text: unknown; mark: unknown }[];
}

export interface Questions {
  byQuestionId: Record<number, QuestionDetails>;
  allQuestionIds: number[];
  essayQuestionById?: Record<number, QuestionDetails>;
  allEssayQuestionIds?: number[];
}

export interface TestConfig {
  id?: number;
  isViewSolutionsEnabled: boolean;
  isPercentileEnabled?: boolean;
  isRetakeAllowed?: boolean;
  isLeaderboardEnabled?: boolean;
  resultTime?: string | null;
  quizName?: string;
  labelType?: number;
  isRandomRulesApplied: boolean;
  courseId: number;
  courseCertificateEnabled: boolean;
  referenceSheet?: unknown;
  testType?: number;
  answerSheet: string | null;
  evaluatedAnswerSheet: string | null;
  userQuizId: number;
  remarks: string | null;
  revaluationCount: number;
}

export interface TestResultDetails {
  questions: Questions;
  testConfig: TestConfig;
  analytics: Analytics;
  resultStatus?: unknown;
  testAnalyticsLevel?: unknown;
  testGrades: unknown;
  categories: Categories<Category>;
  totalStudents?: number;
  supplementContentId: number | null;
  attempt: number;
  retakes: number;
  speed: unknown;
  isLatestAttempt: boolean;
  accuracy: unknown;
  tagLists: TagLists<BreakdownStats>;
  difficultyLevels: DifficultyLevels<BreakdownStats>;
  userQuizEvaluationStatus?: number;
  quizSections?: ReportSection[] | null;
}

export interface PercentileData {
  byId: Record<number, { percent: number | null }>;
  myPercentile: number | null;
  eligibleForPercent: unknown;
}

export interface ResultError {
  errorCode?: number | string;
  errorMessage?: string;
}

/**
 * `mockTestId` and `resultType` together identify the shown report. Responses for the report and
 * the percentile carry the same pair and are dropped if it no longer matches.
 */
export interface TestResult {
  mockTestId: number;
  resultType: number;
  fetchStatus: FetchStatus;
  testResultDetails: TestResultDetails | null;
  currentResultSectionId: number;
  currentLessonId?: number;
  /**
   * Has its own status and error, so that a failed percentile request leaves the loaded report
   * intact.
   */
  percentile: { data: PercentileData | null; error: ResultError | null; fetchStatus: FetchStatus };
  error: ResultError | null;
  isAppliedForRevaluation: boolean;
  currentTestReportState: number;
}

export interface Stats {
  /**
   * Can be text with fixed decimals, such as "0.00" if nobody has finished the test. Parse it
   * before doing arithmetic.
   */
  average: number | string;
  topper: unknown;
}

export interface ComparisonStats {
  /**
   * Compared with the chosen section to decide whether to fetch again. If it is missing, it
   * matches no chosen section, so the comparison is fetched.
   */
  sectionId?: number;
  marks: Stats;
  time: Stats;
  noOfQsnAnswered: Stats;
  speed: Stats;
}

/** Stored in place of results that can't be parsed, so that they aren't mistaken for empty results. */
export interface Unreadable {
  fetchStatus: FetchStatus;
  error: ResultError;
}

/**
 * The sections and the times can be unreadable independently of each other. Check for
 * `fetchStatus` to recognize `Unreadable`, as neither `Categories` nor `AverageDetails` has this
 * field.
 */
export interface TopperQuizReport {
  categories: Categories<Category> | Unreadable;
  tagLists: TagLists<BreakdownStats>;
  allQuestionTimeSpent: AverageDetails | Unreadable;
  difficultyLevels: DifficultyLevels<BreakdownStats>;
}

export interface AverageQuizReport {
  categories: Categories<Average> | Unreadable;
  tagLists: TagLists<AverageBreakdownStats>;
  allQuestionsTimeSpent: AverageDetails;
  difficultyLevels: DifficultyLevels<AverageBreakdownStats>;
}

export interface LeaderItemDetails {
  isMe: boolean;
  userId?: number;
  userName?: string | null;
  score?: unknown;
  profilePhotoUrl?: string | null;
}

/**
 * Ranks can have gaps, so go through `allRanks` instead of counting up. After ten listed learners,
 * the viewer's own entry may follow at rank 14.
 */
export interface LeaderBoardDetails {
  leaderBoardByRanks: Record<number, LeaderItemDetails>;
  allRanks: number[];
  accuracyAndScoreDetails: {
    topperAccuracy: unknown;
    averageAccuracy: number;
    topperScore: unknown;
    averageScore: number;
  };
}

export interface ContentLeaderItemDetails extends LeaderItemDetails {
  evaluatedCount?: number | null;
}

export interface ContentLeaderBoardDetails {
  leaderBoardByRanks: Record<number, ContentLeaderItemDetails>;
  allRanks: number[];
}

/** The learner who views a leaderboard. */
export interface Onlooker {
  profileImg?: string | null;
  name?: string | null;
  userId: number;
}
