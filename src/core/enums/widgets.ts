import type { Lookup, ValueOf } from "./table";

export const widgetTypes = Object.freeze({
  ALERT_WIDGET: "ALERT_WIDGET",
  CATEGORY_WIDGET: "CATEGORY_WIDGET",
  RECENT_WIDGET: "RECENT_WIDGET",
  PROMO_WIDGET: "PROMO_WIDGET",
  HALL_OF_FAME_WIDGET: "HALL_OF_FAME_WIDGET",
  POST_TYPES_WIDGET: "POST_TYPES_WIDGET",
} as const);
export type WidgetTypes = ValueOf<typeof widgetTypes>;

/** What happens when an item of a widget is pressed. */
export const widgetActionTypes = Object.freeze({
  NAVIGATE_ACTION: "NAVIGATE_ACTION",
  STATE_ACTION: "STATE_ACTION",
  FETCH_ACTION: "FETCH_ACTION",
} as const);
export type WidgetActionTypes = ValueOf<typeof widgetActionTypes>;

/** What a category widget shows. */
export const categoryContentTypes = Object.freeze({
  PRODUCT: 0,
  POST: 1,
} as const);
export type CategoryContentTypes = ValueOf<typeof categoryContentTypes>;

/** For each widget type, the key of its settings in the template configuration. */
export const WidgetTypeKeyInConfig: Lookup<string, string> = Object.freeze({
  ALERT_WIDGET: "alerts",
  CATEGORY_WIDGET: "categories",
  RECENT_WIDGET: "recents",
  PROMO_WIDGET: "promos",
  HALL_OF_FAME_WIDGET: "hallOfFame",
  POST_TYPES_WIDGET: "postTypes",
});
