/*
 * Defines the action types that mark the start, success and failure of a plans fetch, and the
 * address it requests, to which a plan id is appended.
 */
import { urls } from "@/core/constants";

export const subscriptionActions = Object.freeze({
  SUBSCRIPTION_FETCH_REQUEST: "@subscription/subscriptionFetchRequest",
  SUBSCRIPTION_FETCH_SUCCESS: "@subscription/subscriptionFetchSuccess",
  SUBSCRIPTION_FETCH_FAILURE: "@subscription/subscriptionFetchFailure",
} as const);

export const API_URLS = Object.freeze({
  SUBSCRIPTION_API: `${urls.API_BASE_URL}/learner/v11/subscriptions`,
});
