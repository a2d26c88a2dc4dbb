import { MockTestStatus, SlideState } from "@/core/enums";
import { quizSubmissionStatus } from "@/core/quiz";
import { type TimeValue, toDate } from "@/core/utils";
import { FindMockTestStatus, readTestSlideName } from "@/courses";

const { INPROGRESS_QUIZ, ABORTED_QUIZ, SUBMITTED_QUIZ, SUBMITTED_AFTER_TIMEUP } = quizSubmissionStatus;

const isHandedIn = (status: number) => status === SUBMITTED_QUIZ || status === SUBMITTED_AFTER_TIMEUP;

const takeLabels: Partial<Record<number, "continueQuiz" | "retakeQuiz">> = {
  [INPROGRESS_QUIZ]: "continueQuiz",
  [ABORTED_QUIZ]: "continueQuiz",
  [SUBMITTED_QUIZ]: "retakeQuiz",
};

/** Parses a test's details and the learner's attempts, which are encoded in the name of the test's slide. */
function readQuiz(uri: string) {
  const texts = readTestSlideName(uri);
  const numberOf = (key: string) => Number(texts[key]) || 0;
  const dateOf = (key: string) => (texts[key] && texts[key] !== "null" ? texts[key] : null);
  return {
    id: texts.mocktestId ?? "",
    name: texts.name ?? "",
    slideState: numberOf("state"),
    status: numberOf("status") as MockTestStatus,
    marks: numberOf("marks"),
    duration: numberOf("duration"),
    questions: numberOf("totalQuestions"),
    latestScore: numberOf("myMarks"),
    firstScore: numberOf("myFirstAttemptMarks"),
    latest: numberOf("submissionStatus"),
    first: numberOf("firstAttemptSubmissionStatus"),
    attempts: numberOf("retakes"),
    mostAttempts: numberOf("maxRetakesAllowed"),
    start: dateOf("scheduleStartDate"),
    end: dateOf("scheduleEndDate"),
    resultTime: dateOf("resultScheduleTime"),
    isFirstPending: texts.firstAttemptIsUnderEvaluation === "true",
    isLatestPending: texts.secondAttemptIsUnderEvaluation === "true",
  };
}

type Quiz = ReturnType<typeof readQuiz>;

export type QuizStage =
  "unready" | "comingSoon" | "scheduled" | "facts" | "resultLater" | "expired" | "scores";

interface Standing {
  publication: MockTestStatus;
  isFirstHandedIn: boolean;
  isResultLater: boolean;
}

function stageOf(quiz: Quiz, { publication, isFirstHandedIn, isResultLater }: Standing): QuizStage {
  const { COMINGSOON, SCHEDULED, EXPIRED } = MockTestStatus;
  if (quiz.slideState < SlideState.READY) return "unready";
  if (!quiz.status || publication === COMINGSOON) return "comingSoon";
  if (publication === SCHEDULED) return "scheduled";
  if (!isFirstHandedIn && publication !== EXPIRED) return "facts";
  const isMissed = publication === EXPIRED && quiz.attempts < 1;
  // The text for `resultLater` thanks the learner for taking the test, so it isn't shown to learners who have missed
  // the test.
  if (isResultLater && !(isMissed && !isHandedIn(quiz.latest))) return "resultLater";
  return isMissed ? "expired" : "scores";
}

/**
 * State of a test for the learner, and the actions that are possible. `hasBegun` is true once the countdown to the
 * start has ended.
 */
export function quizFor(uri: string, hasBegun: boolean, now: number) {
  const quiz = readQuiz(uri);
  const { latest, attempts, mostAttempts, resultTime } = quiz;
  const publication = FindMockTestStatus(quiz.start, quiz.end, quiz.status, hasBegun);
  const isExpired = publication === MockTestStatus.EXPIRED;
  const isResultLater = Boolean(resultTime) && toDate(resultTime as TimeValue).getTime() > now;
  const isFirstHandedIn = isHandedIn(latest) && isHandedIn(quiz.first);
  const hasLatest = attempts > 1 && isHandedIn(latest);
  const isUsedUp = mostAttempts > 0 && mostAttempts <= attempts && latest === SUBMITTED_QUIZ;
  return {
    ...quiz,
    stage: stageOf(quiz, { publication, isFirstHandedIn, isResultLater }),
    /**
     * Whether the first attempt is still being evaluated. If there is only one attempt, it is also the latest attempt.
     */
    isFirstPending: attempts > 1 ? quiz.isFirstPending : quiz.isLatestPending,
    hasLatest,
    hasResults: !isResultLater && (isFirstHandedIn || hasLatest),
    takeLabel: isExpired || isUsedUp ? undefined : (takeLabels[latest] ?? ("takeQuiz" as const)),
    isExpired,
    isUsedUp,
    isRunning: latest === INPROGRESS_QUIZ,
    isAborted: latest === ABORTED_QUIZ,
  };
}

export type QuizView = ReturnType<typeof quizFor>;
