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

/** The beginnings of the cache keys whose answers an action makes out of date. */
function outdatedBy(action: Action): string[] {
  const api = urls.API_BASE_URL;
  if (action.type === DATA_EXPIRED)
    return (action.courseIds ?? []).flatMap((id: number | string) => [
      `${api}/learner/v17/courses/${id}`,
      `${api}/learner/v17/courses/access_data/${id}`,
      `${api}/learner/v9/notebooks`,
      `${api}/learner/v4/addresses`,
    ]);
  // Prices differ from place to place.
  if (action.type === SESSION_LOCATION_INFO_FETCH_SUCCESS) return action.arePricesStale ? [api] : [];
  // The lessons on the device are still found by it without a network.
  if (action.type === COURSE_PURCHASED) return [api];
  if (action.type === USER_SIGNEDIN && !action.isSameUserReLoggedIn) return [api];
  return [`${api}/learner/v17/courses/_`, `${api}/learner/v1/product_pricings/default_product_pricings_`];
}

function persistFunc(_name: string, _state: unknown, action: Action): PersistItem[] {
  for (const prefix of new Set(outdatedBy(action))) setPersistDataToDirty(prefix);
  return [];
}

/** Lends requests to every action creator and keeps the cached answers in step with the learner. */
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
