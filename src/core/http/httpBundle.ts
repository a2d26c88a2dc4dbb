import { appConfigApiActions, notifications, urls } from "@/core/constants";
import type { Action, Bundle, PersistItem } from "@/core/store";
import { API_CACHE_VERSION } from "./cacheTables";
import { setPersistDataToDirty } from "./dirty";
import { createHttpApi, type HttpApi } from "./httpApi";

declare global {
  interface StoreServices {
    httpApi: HttpApi;
  }
}

const { DATA_EXPIRED, USER_SIGNEDIN, USER_SIGNEDOUT, AUTH_TOKEN_EXPIRED, COURSE_PURCHASED } = notifications;
const { SESSION_LOCATION_INFO_FETCH_SUCCESS } = appConfigApiActions;

/** Returns the prefixes of the cache keys whose responses are stale after the action. */
function outdatedBy(action: Action): string[] {
  const api = urls.API_BASE_URL;
  if (action.type === DATA_EXPIRED)
    return (action.courseIds ?? []).flatMap((id: number | string) => [
      `${api}/learner/v17/courses/${id}`,
      `${api}/learner/v17/courses/access_data/${id}`,
      `${api}/learner/v9/notebooks`,
      `${api}/learner/v4/addresses`,
    ]);
  // Prices depend on the viewer's location.
  if (action.type === SESSION_LOCATION_INFO_FETCH_SUCCESS) return action.arePricesStale ? [api] : [];
  // After a purchase, all cached responses are stale. They aren't deleted, because the learner needs them to
  // find downloaded lessons without a network.
  if (action.type === COURSE_PURCHASED) return [api];
  if (action.type === USER_SIGNEDIN && !action.isSameUserReLoggedIn) return [api];
  return [`${api}/learner/v17/courses/_`, `${api}/learner/v1/product_pricings/default_product_pricings_`];
}

function persistFunc(_name: string, _state: unknown, action: Action): PersistItem[] {
  for (const prefix of new Set(outdatedBy(action))) setPersistDataToDirty(prefix);
  return [];
}

/**
 * Provides `httpApi` to all action creators, and marks cached responses as stale when the learner or the
 * learner's products change.
 */
export const httpBundle: Bundle = {
  name: "httpBundle",
  getExtraArgs: (store) => ({ httpApi: createHttpApi(store) }),
  persistActions: [
    DATA_EXPIRED,
    USER_SIGNEDIN,
    USER_SIGNEDOUT,
    AUTH_TOKEN_EXPIRED,
    COURSE_PURCHASED,
    SESSION_LOCATION_INFO_FETCH_SUCCESS,
  ],
  persistVersion: API_CACHE_VERSION,
  persistFunc,
};
