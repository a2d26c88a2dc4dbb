/*
 * Keeps the learner's favourite products in the store and synchronises them with the notebook API.
 * A request dispatches a start action and then a success or failure action, and `favouriteChanges`
 * turns each of these into new state. Fetching, adding and deleting share one status and one
 * error. Opening the favourites page resets the status to idle, which makes
 * `reactShouldFetchfavourites` ask for the first page.
 */
import { type RequestFailure, run, send } from "@/core/app-state";
import { DELETE_FAVOURITE_SUCCESS, type FetchStatus, fetchStatus, navigatorScreens } from "@/core/constants";
import { type Bare, type Bundle, type Changes, createSelector } from "@/core/store";
import { entriesOf } from "@/core/utils";
import type { FavouriteData } from "../models";
import { NOTES_URL, productType } from "./constants";

/** The learner's favourite products. The school's server stores them as entries of the notebook. */
export interface Favourites {
  /**
   * Maps each product to the id of its notebook entry in `favouriteIdList`, and keeps the order of
   * the products in `favouriteIds`. Both have to change together.
   */
  favouriteData: FavouriteData;
  /** Status of the latest request, no matter whether it fetched or changed favourites. */
  favfetchStatus: FetchStatus;
  /**
   * Neither a new request nor a success clears this, so it describes the current state only while
   * the status is failed.
   */
  error: RequestFailure;
}

declare global {
  interface StoreSelectors {
    selectFavouriteData: FavouriteData;
    selectFavouritesFetchStatus: FetchStatus;
    /** Error of the last failed request for favourites. */
    selectNotesFetchError: RequestFailure;
  }
  interface StoreActions {
    doFetchFavourites(page: number, kind?: number): Promise<void>;
    /** `doAddFavoritesCourse` and `doDeleteFavouritesCourse` resolve to true if the server accepted the change. */
    doAddFavoritesCourse(courseId: number): Promise<boolean>;
    /**
     * Needs both ids: the server deletes by the id of the entry, while the store removes by the id
     * of the product.
     */
    doDeleteFavouritesCourse(favouriteId: number, courseId: number): Promise<boolean>;
  }
}

/**
 * `DELETE_FAVOURITE_SUCCESS` comes from the core constants, so code outside the notebook can use
 * the same action without importing from here.
 */
const actions = {
  FAVOURITES_FETCH: "@noteBook/favouritesFetch",
  FAVOURITES_FETCH_SUCCESS: "@noteBook/favouritesFetchSuccess",
  FAVOURITES_FETCH_FAILED: "@noteBook/favouritesFetchFailed",
  ADD_FAVOURITE: "@noteBook/addFavourite",
  ADD_FAVOURITE_SUCCESS: "@noteBook/addFavouriteSuccess",
  ADD_FAVOURITE_FAILED: "@noteBook/addFavouriteFailed",
  DELETE_FAVOURITE: "@noteBook/deleteFavourite",
  DELETE_FAVOURITE_SUCCESS,
  DELETE_FAVOURITE_FAILED: "@noteBook/deleteFavouriteFailed",
} as const;

/**
 * `id` belongs to the notebook entry and `course_id` to the product it marks. Mixing them up would
 * delete or look up the wrong thing.
 */
interface FavouriteAnswer {
  id: number;
  course_id: number;
  course?: Record<string, unknown>;
}

interface FavouritesAnswer {
  records?: FavouriteAnswer[] | null;
  summary?: { page_number?: number; total_matched_pages?: number; total_matched_records?: number } | null;
}

declare global {
  interface StoreMessages {
    [actions.FAVOURITES_FETCH]: Bare;
    [actions.FAVOURITES_FETCH_SUCCESS]: { data: FavouritesAnswer };
    [actions.FAVOURITES_FETCH_FAILED]: { data: RequestFailure };
    [actions.ADD_FAVOURITE]: Bare;
    [actions.ADD_FAVOURITE_SUCCESS]: { data: { response: { notebook: FavouriteAnswer } } };
    [actions.ADD_FAVOURITE_FAILED]: { data: RequestFailure };
    [actions.DELETE_FAVOURITE]: Bare;
    /** `data` is the id of the product. */
    [DELETE_FAVOURITE_SUCCESS]: { data: number };
    [actions.DELETE_FAVOURITE_FAILED]: { data: RequestFailure };
  }
}

/**
 * Also serves as the blank state when the first page arrives or the favourites page is opened.
 * Changes have to copy it, never write to it.
 */
export const noFavourites: Favourites = Object.freeze({
  favouriteData: { favouriteIdList: {}, favouriteIds: [], summary: {} },
  favfetchStatus: fetchStatus.IDLE,
  error: { errorCode: 0, errorMessage: "" },
});

/**
 * Adding a product twice is harmless. If products 7 and 9 are held and entry 31 for product 9
 * arrives, `favouriteIds` stays [7, 9] and product 9 now points to entry 31.
 */
const add = (held: FavouriteData, entries: FavouriteAnswer[]): FavouriteData => ({
  ...held,
  favouriteIdList: {
    ...held.favouriteIdList,
    ...Object.fromEntries(entries.map(({ id, course_id }) => [course_id, id])),
  },
  favouriteIds: [...new Set([...held.favouriteIds, ...entries.map(({ course_id }) => course_id)])],
});

/**
 * Merges a fetched page into the held data. Pages after the first are appended, and so is an
 * answer without a summary, because its page number is unknown.
 */
function addPage(held: FavouriteData, { records, summary }: FavouritesAnswer): FavouriteData {
  const entries = entriesOf(records);
  // Product details are keyed by the id of the entry, unlike `favouriteIdList`, which is keyed by
  // product. An entry without details gets an empty object.
  const items = Object.fromEntries(entries.map(({ id, course = {} }) => [id, course]));
  // The first page replaces all loaded favourites, because some may have been removed on another device.
  const before = summary?.page_number === 1 ? noFavourites.favouriteData : held;
  return {
    ...add(before, entries),
    favoritesItemData: { ...before.favoritesItemData, ...items },
    summary: {
      pageNumber: summary?.page_number,
      totalMatchedPages: summary?.total_matched_pages,
      totalMatchedRecords: summary?.total_matched_records,
    },
  };
}

/**
 * Takes the product out of both the map and the ordered ids, using copies so that the held state
 * isn't modified. An unknown id leaves the contents as they were.
 */
function remove(held: FavouriteData, courseId: number): FavouriteData {
  const { [courseId]: _removed, ...favouriteIdList } = held.favouriteIdList;
  return { ...held, favouriteIdList, favouriteIds: held.favouriteIds.filter((id) => id !== courseId) };
}

/**
 * Leaves the loaded favourites untouched, so they can stay visible during a request.
 */
const start = () => ({ favfetchStatus: fetchStatus.IN_PROGRESS });
const fail = (_state: Favourites, { data }: { data: RequestFailure }) => ({
  favfetchStatus: fetchStatus.FAILED,
  error: data,
});
/**
 * Wraps a function that computes new favourites from the held ones and the action. The result sets
 * the data and the success status in one step, so no state exists in which only one of them has
 * changed.
 */
const succeed =
  <Told>(change: (held: FavouriteData, told: Told) => FavouriteData) =>
  (state: Favourites, told: Told) => ({
    favfetchStatus: fetchStatus.SUCCESS,
    favouriteData: change(state.favouriteData, told),
  });

/**
 * Starts and failures are handled alike for all three requests. Only the successes differ in how
 * they change the data.
 */
export const favouriteChanges: Changes<Favourites, Partial<Favourites>> = {
  [actions.FAVOURITES_FETCH]: start,
  [actions.ADD_FAVOURITE]: start,
  [actions.DELETE_FAVOURITE]: start,
  [actions.FAVOURITES_FETCH_FAILED]: fail,
  [actions.ADD_FAVOURITE_FAILED]: fail,
  [actions.DELETE_FAVOURITE_FAILED]: fail,
  [actions.FAVOURITES_FETCH_SUCCESS]: succeed((held, { data }) => addPage(held, data)),
  [actions.ADD_FAVOURITE_SUCCESS]: succeed((held, { data }) => add(held, [data.response.notebook])),
  [actions.DELETE_FAVOURITE_SUCCESS]: succeed((held, { data }) => remove(held, data)),
};

/** Clears the favourites when their page is opened, so that the page fetches them again. */
export const enterFavourites = (currentScreen: string): Partial<Favourites> =>
  currentScreen === navigatorScreens.FAVOURITES
    ? { favouriteData: noFavourites.favouriteData, favfetchStatus: fetchStatus.IDLE }
    : {};

/**
 * None of these functions writes state directly. They describe the request and the actions to
 * dispatch, and `run` or `send` carries them out.
 */
const requests: Pick<Bundle, "doFetchFavourites" | "doAddFavoritesCourse" | "doDeleteFavouritesCourse"> = {
  doFetchFavourites:
    (page, kind = productType.COURSE) =>
    (context) =>
      run<FavouritesAnswer>(context, {
        start: { type: actions.FAVOURITES_FETCH },
        key: [page, kind],
        isFollowed: page === 1,
        isFurther: page > 1,
        // Page 2 is requested with product_type 4 and page 2. A page of 0 is left out of the
        // query, because spreading 0 adds nothing.
        request: () => context.httpApi.get(NOTES_URL, { product_type: kind, ...(page && { page }) }),
        succeed: (data) => ({ type: actions.FAVOURITES_FETCH_SUCCESS, data }),
        fail: (data) => ({ type: actions.FAVOURITES_FETCH_FAILED, data }),
      }),
  doAddFavoritesCourse: (courseId) => async (context) => {
    // The result is empty if the server accepted the change, so negating it gives the promised
    // boolean.
    const refusal = await send<{ notebook: FavouriteAnswer }>(context, {
      start: { type: actions.ADD_FAVOURITE },
      request: () =>
        context.httpApi.post(NOTES_URL, { course_id: courseId, product_type: productType.COURSE }),
      // The answer is wrapped in `response`, because the state change reads the new entry from
      // `data.response.notebook`.
      succeed: (response) => ({ type: actions.ADD_FAVOURITE_SUCCESS, data: { response } }),
      fail: (data) => ({ type: actions.ADD_FAVOURITE_FAILED, data }),
    });
    return !refusal;
  },
  doDeleteFavouritesCourse: (favouriteId, courseId) => async (context) => {
    const refusal = await send(context, {
      start: { type: actions.DELETE_FAVOURITE },
      request: () => context.httpApi.delete(`${NOTES_URL}/${favouriteId}`),
      // Ignores the server's answer and passes on the product's id, which is what `remove` filters
      // by.
      succeed: () => ({ type: actions.DELETE_FAVOURITE_SUCCESS, data: courseId }),
      fail: (data) => ({ type: actions.DELETE_FAVOURITE_FAILED, data }),
    });
    return !refusal;
  },
};

/**
 * The automatic fetch needs three things at once: the favourites page is open, the learner is
 * signed in and the status is idle. Starting the request ends the idle status, so it isn't
 * triggered twice. A failure isn't idle either, so it isn't repeated until the page is opened
 * again or something else requests it.
 */
export const favourites: Partial<Bundle> = {
  selectFavouriteData: (state) => state.notesAndBookmark.favouriteData,
  selectFavouritesFetchStatus: (state) => state.notesAndBookmark.favfetchStatus,
  selectNotesFetchError: (state) => state.notesAndBookmark.error,
  ...requests,
  reactShouldFetchfavourites: createSelector(
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectFavouritesFetchStatus",
    (screen, isSignedIn, status) =>
      screen === navigatorScreens.FAVOURITES && isSignedIn && status === fetchStatus.IDLE
        ? { actionCreator: "doFetchFavourites", args: [1, productType.COURSE] }
        : undefined,
  ),
};
