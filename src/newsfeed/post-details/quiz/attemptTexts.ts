/*
 * Builds the translated title, status and score texts for the card of a quiz attempt.
 */
import { quizSubmissionStatus } from "@/core/quiz";
import { t } from "@/i18n";
import type { FeedQuizDetails, UserQuizDetailedData } from "../../feeds/models";

const submitted: readonly (number | undefined)[] = [
  quizSubmissionStatus.SUBMITTED_QUIZ,
  quizSubmissionStatus.SUBMITTED_AFTER_TIMEUP,
];

/**
 * Takes numbers or text and counts unreadable input as 0. The outer Number removes the trailing
 * zeros that toFixed leaves, so "10.00" becomes "10".
 */
const rounded = (score: number | string) =>
  String(Number((Number.parseFloat(String(score)) || 0).toFixed(2)));

export function getAttemptMessage(quiz: FeedQuizDetails, retake: number, isFirst: boolean): string {
  if (isFirst) return t("product:firstAttempt");
  const maxretake = quiz.maximumRetakesAllowed;
  // A maximum of 0 or none selects the text without a limit.
  return maxretake
    ? t("newsfeed:latestAttemptMaxDesc", { retake, maxretake })
    : t("newsfeed:latestAttemptDesc", { retake });
}

/**
 * A missing status isn't in the list, so it reads as not submitted.
 */
export const getStatusMessage = (status?: number): string =>
  t(submitted.includes(status) ? "newsfeed:youHaveScored" : "newsfeed:lastAttemptNotSubmitted");

export const getResultCardBodyText = (quiz: FeedQuizDetails, { totalScore }: UserQuizDetailedData): string =>
  t("newsfeed:score", { score: rounded(totalScore), marks: rounded(quiz.totalMarks) });
