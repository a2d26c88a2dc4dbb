import { urls } from "./addresses";

// Names that several features share. They are defined in this file because features can't import each other.

/** Dispatched when a price plan was chosen. An open checkout then fetches its prices again. */
export const VALIDITY_UPDATE_SUCCESS = "VALIDITY_UPDATE_SUCCESS";

/** Dispatched when a product was removed from the favourites. `data` is its id. */
export const DELETE_FAVOURITE_SUCCESS = "@noteBook/deleteFavouriteSuccess";

/** Minimum interval in milliseconds between two watch time reports of the player. */
export const TAVO_WATCH_TIME_ANALYTICS_REPORTING_PERIOD = 10000;

export const hallOfFameBundleStates = Object.freeze({
  INITIAL: 0,
  FETCH_POST_TYPES: 1,
  FETCH_HALL_OF_FAME: 2,
} as const);

export const newsfeedPaths = Object.freeze({
  NEWSFEED_API: `${urls.API_BASE_URL}/learner/v10/post`,
  NEWSFEED_SLUG_API: `${urls.API_BASE_URL}/learner/v10/post/look_by_slug`,
  NEWSFEED_POST_TYPES_API: `${urls.API_BASE_URL}/learner/v10/post/post_types`,
  CATEGORIES_API: `${urls.API_BASE_URL}/learner/v10/categories`,
  NOTEBOOKS_API: `${urls.API_BASE_URL}/learner/v9/notebooks`,
} as const);
