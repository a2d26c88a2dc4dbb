/*
 * Binds each kind of widget to the state values it depends on and combines the results into one
 * object. `entryOf` turns each pair of value names and `constructData` into a factory for a cache.
 * `WidgetUtils` calls these factories once and keeps the caches, and its `constructData` then asks
 * each cache for its entry whenever it gets new values.
 */
import type { WidgetValues } from "../values";
import { AlertUtils } from "./AlertUtils";
import { CategoryUtils } from "./CategoryUtils";
import { entryOf } from "./entryOf";
import { HallOfFameUtils, PostTypesUtils, PromoUtils } from "./postEntries";
import { RecentProductsUtils } from "./RecentProductsUtils";

/**
 * Each list has to name all values that the function beside it reads. After a change in a value
 * that isn't listed, the cache would still return the old entry.
 */
const alerts = entryOf(["alertsData", "alertsFetchStatus", "currentAlertState"], AlertUtils.constructData);
const categories = entryOf(
  ["allCategories", "currentNewsfeedCategoryId", "feedsCurrentSelectedCategoryId"],
  CategoryUtils.constructData,
);
/**
 * `courseCompletionData` is listed so that the percentages are calculated again when the current
 * progress arrives.
 */
const recents = entryOf(
  [
    "recentlyAccessedProducts",
    "recentlyAccessedProductsOrder",
    "recentProductFetchStatus",
    "recentProductBundleState",
    "courseCompletionData",
  ],
  RecentProductsUtils.constructData,
);
const promos = entryOf(["promoPosts"], PromoUtils.constructData);
/**
 * The segment values belong here because `studentRecord` is looked up with them.
 */
const hallOfFame = entryOf(
  ["hallOfFamePosts", "hallOfFameFetchStatus", "hallOfFameState", "segmentList", "userSegmentId"],
  HallOfFameUtils.constructData,
);
const postTypes = entryOf(
  ["postTypes", "postTypesFetchStatus", "postTypesState"],
  PostTypesUtils.constructData,
);

/** Creates the function that derives the data of all widgets from the app's state. */
export function WidgetUtils() {
  // The caches must be created outside `constructData`. Created inside, they would be empty at
  // each call and every entry would be a new object.
  const entries = {
    ALERT_WIDGET: alerts(),
    CATEGORY_WIDGET: categories(),
    RECENT_WIDGET: recents(),
    PROMO_WIDGET: promos(),
    HALL_OF_FAME_WIDGET: hallOfFame(),
    POST_TYPES_WIDGET: postTypes(),
  };
  // The outer object is new at each call, but an entry whose values haven't changed is the same
  // object as before. Compare the entries, not the whole result.
  const constructData = (values: WidgetValues) => ({
    widgetRefetchTimeStamp: values.widgetRefetchTimeStamp,
    ALERT_WIDGET: entries.ALERT_WIDGET(values),
    CATEGORY_WIDGET: entries.CATEGORY_WIDGET(values),
    RECENT_WIDGET: entries.RECENT_WIDGET(values),
    PROMO_WIDGET: entries.PROMO_WIDGET(values),
    HALL_OF_FAME_WIDGET: entries.HALL_OF_FAME_WIDGET(values),
    POST_TYPES_WIDGET: entries.POST_TYPES_WIDGET(values),
  });
  return { constructData };
}

export type WidgetEntries = Omit<
  ReturnType<ReturnType<typeof WidgetUtils>["constructData"]>,
  "widgetRefetchTimeStamp"
>;
