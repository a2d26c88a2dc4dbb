import { categoryContentTypes, type WidgetTypes, widgetActionTypes, widgetTypes } from "@/core/enums";
import { type TemplateRecord, TStyleVariant } from "@/ui-mobile/theme";
import type {
  CategoryWidgetParams,
  PostTypesWidgetParams,
  PromoWidgetParams,
  RecentWidgetParams,
} from "../../models/widgets";
import type { ScreenWidgetHeader } from "../models";

const typeOfPrefix = new Map<string, WidgetTypes>([
  ["categories_newsfeed_variant", widgetTypes.CATEGORY_WIDGET],
  ["categories_product_variant", widgetTypes.CATEGORY_WIDGET],
  ["recents", widgetTypes.RECENT_WIDGET],
  ["alerts", widgetTypes.ALERT_WIDGET],
  ["promo", widgetTypes.PROMO_WIDGET],
  ["hall_of_fame", widgetTypes.HALL_OF_FAME_WIDGET],
  ["post_types", widgetTypes.POST_TYPES_WIDGET],
]);

/** The kind of a widget. `key` identifies the widget in the school's template, for example "promo-1". */
export const getWidgetType = (key?: string): WidgetTypes | undefined =>
  typeOfPrefix.get(key?.split("-")[0] ?? "");

export const getWidgetTypeIndex = (key?: string): string | undefined => (key ? key.split("-")[1] : "");

/** An object whose only key is the kind of a widget, and whose value contains the widget's settings. */
export type WidgetDataParams = Partial<Record<WidgetTypes, TemplateRecord>>;

const categoryParams = ({ filter, showViewAll, stateAction }: TemplateRecord = {}): CategoryWidgetParams => {
  const show_view_all = Boolean(showViewAll);
  const { POST, PRODUCT } = categoryContentTypes;
  const { FETCH_ACTION, NAVIGATE_ACTION, STATE_ACTION } = widgetActionTypes;
  if (filter === "newsfeed") return { content_type: POST, action_type: FETCH_ACTION, show_view_all };
  if (filter !== "product") return {};
  return { content_type: PRODUCT, action_type: stateAction ? STATE_ACTION : NAVIGATE_ACTION, show_view_all };
};

/** The parameters with which each kind of widget requests and renders its data. */
export interface WidgetParams {
  ALERT_WIDGET: Record<string, never>;
  CATEGORY_WIDGET: CategoryWidgetParams;
  HALL_OF_FAME_WIDGET: { postTypeId?: number };
  POST_TYPES_WIDGET: PostTypesWidgetParams | undefined;
  PROMO_WIDGET: PromoWidgetParams | undefined;
  RECENT_WIDGET: RecentWidgetParams | undefined;
}

const paramsOf: { [Kind in WidgetTypes]: (given?: TemplateRecord) => WidgetParams[Kind] } = {
  ALERT_WIDGET: () => ({}),
  CATEGORY_WIDGET: categoryParams,
  HALL_OF_FAME_WIDGET: (given) => (given?.postTypeId ? { postTypeId: given.postTypeId } : {}),
  POST_TYPES_WIDGET: (given) =>
    given && {
      styleVariant: given.styleVariant || TStyleVariant.TAVORO,
      showPromoIconsInPostTypes: Boolean(given.showPromoIconsInPostTypes),
    },
  PROMO_WIDGET: (given) => given && { ...given, postTypeIds: given.postTypeIds ?? [] },
  RECENT_WIDGET: (given) =>
    given?.numOfRecentCourseShown ? { numOfRecentCourseShown: given.numOfRecentCourseShown } : undefined,
};

export const getWidgetParams = <Kind extends WidgetTypes>(
  kind: Kind,
  params: WidgetDataParams = {},
): WidgetParams[Kind] => paramsOf[kind](params[kind]);

const withParameters: readonly string[] = [
  widgetTypes.ALERT_WIDGET,
  widgetTypes.CATEGORY_WIDGET,
  widgetTypes.RECENT_WIDGET,
  widgetTypes.PROMO_WIDGET,
];

/**
 * The settings of a single widget on a screen. Only some kinds of widgets have them. All others use the
 * school's settings for their kind.
 */
export function paramsFor(key: string, { list }: ScreenWidgetHeader): WidgetDataParams {
  const kind = getWidgetType(key);
  return kind && withParameters.includes(kind) ? { [kind]: list?.[key] } : {};
}

/**
 * The parameters with which a widget requests its data. The school's settings for this kind of widget override
 * the settings of the screen.
 */
export const wantedBy = (
  kind: WidgetTypes,
  params: WidgetDataParams = {},
  settings?: TemplateRecord,
): object => getWidgetParams(kind, { ...params, [kind]: { ...params[kind], ...settings } }) ?? {};
