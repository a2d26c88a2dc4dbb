import { QuizSubmissionStatus, TestSubmittedStatus } from "@/core/enums";
import { timeAtSchool, toDate } from "@/core/utils";
import type { TextKey } from "@/i18n";

const { INPROGRESS_QUIZ, ABORTED_QUIZ } = QuizSubmissionStatus;

type Time = string | Date | number;

/** A test with the learner's first and latest attempt. */
export interface AttemptedTest {
  /** Number of attempts so far, including the first. */
  currentRetakeCount: number;
  /** 0 if the number of attempts isn't limited. */
  maxRetakesAllowed: number;
  totalMarks: number;
  /** When the school publishes the results. */
  resultScheduleTime: Time | null;
  firstSubmittedStatus: number;
  firstAttemptScore: number;
  firstAttemptIsUnderEvaluation: boolean;
  firstAttemptIsUnderRevaluation: boolean;
  latestSubmittedStatus: number;
  latestAttemptScore: number;
  secondAttemptIsUnderEvaluation: boolean;
  secondAttemptIsUnderRevaluation: boolean;
}

export interface Attempt {
  isFirst: boolean;
  status: number;
  score: number;
  isUnderEvaluation: boolean;
  isUnderRevaluation: boolean;
}

const firstOf = (test: AttemptedTest): Attempt => ({
  isFirst: true,
  status: test.firstSubmittedStatus,
  score: test.firstAttemptScore,
  isUnderEvaluation: test.firstAttemptIsUnderEvaluation,
  isUnderRevaluation: test.firstAttemptIsUnderRevaluation,
});

const latestOf = (test: AttemptedTest): Attempt => ({
  isFirst: false,
  status: test.latestSubmittedStatus,
  score: test.latestAttemptScore,
  isUnderEvaluation: test.secondAttemptIsUnderEvaluation,
  isUnderRevaluation: test.secondAttemptIsUnderRevaluation,
});

/** The attempts to show, the latest first. */
export function shownAttempts(test: AttemptedTest | null | undefined): Attempt[] {
  if (!test?.currentRetakeCount) return [];
  const hasFirst = Boolean(test.firstSubmittedStatus);
  const hasLatest = Boolean(test.latestSubmittedStatus);
  if (test.currentRetakeCount < 2 && hasFirst) return [firstOf(test)];
  if (!hasLatest) return [];
  return hasFirst ? [latestOf(test), firstOf(test)] : [latestOf(test)];
}

/** Whether the learner can see the results. If no time is scheduled for them, they are available immediately. */
const isAnnounced = ({ resultScheduleTime: time }: AttemptedTest, now = timeAtSchool()): boolean =>
  !time || toDate(time).getTime() <= now;

type State =
  "aborted" | "inProgress" | "evaluationPending" | "revaluationPending" | "announcement" | "scored";

export function stateOf(attempt: Attempt, test: AttemptedTest): State {
  if (attempt.status === ABORTED_QUIZ) return "aborted";
  if (attempt.status === INPROGRESS_QUIZ) return "inProgress";
  if (attempt.isUnderEvaluation) return "evaluationPending";
  if (attempt.isUnderRevaluation) return "revaluationPending";
  return isAnnounced(test) ? "scored" : "announcement";
}

/** Whether the learner has no attempts left. An unfinished attempt can still be continued. */
export function isExhausted({ maxRetakesAllowed, currentRetakeCount, latestSubmittedStatus }: AttemptedTest) {
  return (
    maxRetakesAllowed > 0 &&
    currentRetakeCount >= maxRetakesAllowed &&
    latestSubmittedStatus !== TestSubmittedStatus.IN_PROGRESS
  );
}

const takeTexts: Partial<Record<number, TextKey<"product">>> = {
  [INPROGRESS_QUIZ]: "continueQuiz",
  [ABORTED_QUIZ]: "continueQuiz",
  [TestSubmittedStatus.SUBMITTED]: "submittedQuiz",
  [TestSubmittedStatus.SUBMITTED_AFTER_TIMEUP]: "submittedQuiz",
};
export const takeText = ({ latestSubmittedStatus }: AttemptedTest): TextKey<"product"> =>
  takeTexts[latestSubmittedStatus] ?? "takeQuiz";
