import { urls } from "./addresses";

// What a room must know of another that it can't import.

/** A price plan was chosen: an open checkout asks for its figures again. */
export const VALIDITY_UPDATE_SUCCESS = "VALIDITY_UPDATE_SUCCESS";

/** A product is no favourite any more; `data` is its id. */
export const DELETE_FAVOURITE_SUCCESS = "@noteBook/deleteFavouriteSuccess";

/** The player reports watch time at most once in so many milliseconds. */
export const TAVO_WATCH_TIME_ANALYTICS_REPORTING_PERIOD = 10000;

export const hallOfFameBundleStates = Object.freeze({
  INITIAL: 0,
  FETCH_POST_TYPES: 1,
  FETCH_HALL_OF_FAME: 2,
} as const);

/** Where posts and what belongs to them are fetched. */
export const newsfeedPaths = Object.freeze({
  NEWSFEED_API: `${urls.API_BASE_URL}/learner/v10/post`,
  NEWSFEED_SLUG_API: `${urls.API_BASE_URL}/learner/v10/post/look_by_slug`,
  NEWSFEED_POST_TYPES_API: `${urls.API_BASE_URL}/learner/v10/post/post_types`,
  CATEGORIES_API: `${urls.API_BASE_URL}/learner/v10/categories`,
  NOTEBOOKS_API: `${urls.API_BASE_URL}/learner/v9/notebooks`,
} as const);
