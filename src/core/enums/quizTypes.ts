import type { ValueOf } from "@/core/constants";
import { type QuizType, quizSubmissionStatus, quizTypes } from "@/core/quiz";

export const QuizTypes = quizTypes;
export type QuizTypes = QuizType;

/**
 * State of the learner's latest attempt at a quiz. `ABORTED_QUIZ` has the same meaning as `TIMEUP` in
 * `TestSubmittedStatus`.
 */
export const QuizSubmissionStatus = quizSubmissionStatus;
export type QuizSubmissionStatus = ValueOf<typeof quizSubmissionStatus>;
