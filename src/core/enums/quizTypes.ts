import type { ValueOf } from "@/core/constants";
import { type QuizType, quizSubmissionStatus, quizTypes } from "@/core/quiz";

export const QuizTypes = quizTypes;
export type QuizTypes = QuizType;

/** The learner's latest submission of a quiz; `ABORTED_QUIZ` is what tests call `TIMEUP`. */
export const QuizSubmissionStatus = quizSubmissionStatus;
export type QuizSubmissionStatus = ValueOf<typeof quizSubmissionStatus>;
