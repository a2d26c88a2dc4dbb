/*
 * Holds the message types and the endpoint for answer explanations, both frozen.
 */
import { urls } from "@/core/constants";

export const answerExplanationActions = Object.freeze({
  ANSWER_EXPLANATION_FETCH: "@answerExplanation/fetch",
  ANSWER_EXPLANATION_FETCH_SUCCESS: "@answerExplanation/success",
  ANSWER_EXPLANATION_FETCH_FAILURE: "@answerExplanation/failure",
  CLEAR_EXPLANATION_DATA: "@answerExplanation/clearExplanationData",
} as const);

/**
 * The question id is appended to this path after a slash.
 */
export const ANSWER_EXPLANATION_APIS = Object.freeze({
  ANSWER_EXPLANATION_API: `${urls.API_BASE_URL}/learner/v8/question_contents`,
} as const);
