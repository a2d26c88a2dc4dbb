/*
 * Builds the reader that checks a school's mobile template settings and drops the members whose
 * type is unexpected. Reading follows the data: `template` hands its sections to `entry`, which
 * looks up known names in `members` and passes the other ones to `nested`, which returns to
 * `entry` for each object it finds. These readers refer to each other, so the order of the
 * declarations matters when the module loads.
 */
import type { MobileTemplateConfig } from "@/core/config-state";
import { isRecord } from "@/core/utils";
import { asGiven, each, flag, listOf, number, oneOf, positive, type Read, recordOf, text } from "./values";

/** Reads nested template settings. Except for `header`, a setting has the same type at any depth. */
const nested: Read = (value) => {
  if (Array.isArray(value)) return listOf(nested)(value);
  return isRecord(value) ? entry(value) : asGiven(value);
};
/**
 * `members` is declared further down and itself refers to `entry`, so it may only be accessed when
 * a value is read. Calling `recordOf(members, nested)` directly here would throw while the module
 * loads.
 */
const entry: Read = (value) => recordOf(members, nested)(value);
/** In list settings, `header` is the title. In screen settings, it contains widgets. */
const listSettings: Read = (value) => recordOf({ ...members, header: text }, nested)(value);

/**
 * Numeric text is converted, so a `width` of "50" becomes 50, while "50%" or 0 is dropped.
 */
const members = {
  ...each(text, "variant", "styleVariant", "component", "entity", "organism", "filter", "cardSize"),
  ...each(text, "viewAllLocation", "globalAlignment"),
  ...each(text, "screenName", "screenLabel", "screenIcon", "screenFilledIcon"),
  ...each(positive, "width", "numColumns", "estimatedCardSize", "estimatedHListHeight"),
  ...each(number, "numberOfCards", "noOfItemToBeShown", "numOfRecentCourseShown", "postTypeId"),
  ...each(number, "popularLength", "recentlyAddedLength", "sectionItemsLength"),
  ...each(listOf(text), "order", "contents"),
  postTypeIds: listOf(number),
  content: listOf(entry),
  header: entry,
  list: entry,
  config: listSettings,
  entityConfig: listSettings,
};

const screens = listOf(entry);
const navigation = recordOf({
  ...each(screens, "initalMarketPlaceScreens", "initalSubscriptionScreens"),
  ...each(flag, "isMandatorySignInRequired", "isCustomNavigationEnabled", "isTabBarLabelHighlighted"),
  ...each(flag, "hideAllTabBarLabels", "tabNavigationIndicatorEnabled"),
  initialRouteScreen: recordOf({}, entry),
  drawer_config: recordOf({
    ...each(text, "destinationLabelDisplay", "header", "screenTransition"),
    isDrawerRequired: flag,
    drawerPosition: oneOf("left", "right"),
    destinations: screens,
    divideItemsOn: listOf(number),
  }),
});

/**
 * Both levels must be objects: `{ screen: { store: "x" } }` becomes `{ screen: {} }`. Other
 * top-level members, such as `lastUpdatedVersion`, are kept as given.
 */
export const template = recordOf<MobileTemplateConfig>({
  ...each(recordOf({}, entry), "entity", "template", "screen", "widget", "card", "commonConfig"),
  navigation_config: navigation,
});
