import type { ValueOf } from "@/core/constants";
import { type QuizType, quizSubmissionStatus, quizTypes } from "@/core/quiz";

export const QuizTypes = quizTypes;
export type QuizTypes = QuizType;

/**
 * State of the learner's latest attempt at a quiz. `TestSubmittedStatus` has the same states, but its name
 * for `ABORTED_QUIZ` is `TIMEUP`.
 */
export const QuizSubmissionStatus = quizSubmissionStatus;
export type QuizSubmissionStatus = ValueOf<typeof quizSubmissionStatus>;
