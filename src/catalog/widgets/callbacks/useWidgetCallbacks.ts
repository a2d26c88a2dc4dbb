/*
 * Builds one set of callbacks for each kind of widget and collects them under the names of the
 * widget types. Most press handlers come from `pressOf`, which picks navigation, a state change or
 * a fetch by the action type. Each set is memoized on its own config and store values, and the
 * collected object on the sets, because `WidgetSource` reports to the page again whenever that
 * object changes.
 */
import { useMemo } from "react";
import { getCustomerConfig, getSchoolConfig, isSwitchedOn } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { PostContentTypes, widgetTypes } from "@/core/enums";
import type { SomeParams } from "@/navigation";
import { useScreenOf } from "@/ui-mobile/theme";
import type { CategoryItem } from "../entries/CategoryUtils";
import type { OnWidgetLoaded, WidgetConfig, WidgetConfigs } from "../models";
import type { WidgetValues } from "../values";
import { newsfeedNavigation } from "./newsfeedNavigation";
import { openRecent } from "./openRecent";
import { pressOf } from "./pressOf";
import { useAlert } from "./useAlert";
import { widgetNavigation } from "./widgetNavigation";

/**
 * A press passes the whole item to `pressOf`. For a fetch without configured `args`, the action
 * creator receives just the category's id.
 */
const useCategory = (config?: WidgetConfig) =>
  useMemo(
    () => ({
      onPress: pressOf(
        config,
        ({ item }: { item: CategoryItem }) =>
          widgetNavigation.navigateToSpecifiedRoute(
            config?.navigationRoute || navigatorScreens.CATGORY_FILTERED_PRODUCTS,
            {
              categoryId: item.id,
              categoryCustomName: item.categoryCustomName,
              shouldShowSubscriptionScreens: true,
            },
          ),
        ({ item }) => [item.id],
      ),
      // The caller's parameters are spread last, so a `navigationRoute` among them overrides the
      // one from the config.
      onViewAll: (parameters: SomeParams = {}) =>
        widgetNavigation.navigateToSpecifiedRoute(navigatorScreens.VIEW_ALL_CATEGORIES, {
          navigationRoute: config?.navigationRoute,
          ...parameters,
        }),
      navigateBack: widgetNavigation.goBack,
    }),
    [config],
  );

const useRecents = ({ recentlyAccessedProducts }: Pick<WidgetValues, "recentlyAccessedProducts">) =>
  useMemo(
    () => ({
      // Takes only the product, without an action type, since these presses don't go through
      // `pressOf`. An id that isn't in the store's record gives undefined, which `openRecent`
      // ignores.
      onPress: ({ courseId }: { courseId: number }) => openRecent(recentlyAccessedProducts[courseId]),
    }),
    [recentlyAccessedProducts],
  );

/**
 * No own arguments are given to `pressOf`, so a fetch without configured `args` calls the action
 * creator with none.
 */
const usePromo = (config?: WidgetConfig) =>
  useMemo(
    () => ({
      onPress: pressOf(config, ({ id }: { id: number | string }) =>
        widgetNavigation.navigateToNewsfeedPostDetails(id),
      ),
    }),
    [config],
  );

const useHallOfFame = (
  config: WidgetConfig | undefined,
  { hallOfFamePostId }: Pick<WidgetValues, "hallOfFamePostId">,
) =>
  useMemo(
    () => ({
      onPress: pressOf(config, ({ postId }: { postId: number | string }) =>
        widgetNavigation.navigateToNewsfeedPostDetails(postId),
      ),
      // The post type comes from the store, so the memo has to depend on `hallOfFamePostId`.
      // Otherwise the button would keep opening the list with an earlier id.
      onViewAll: () => widgetNavigation.navigateToNewsfeedPosts(hallOfFamePostId, PostContentTypes.ARTICLE),
    }),
    [config, hallOfFamePostId],
  );

export interface PressedPostType {
  id?: number;
  contentType?: string;
  navigateToQrcode?: boolean;
}

function usePostTypes(config?: WidgetConfig) {
  const posts = useScreenOf("posts");
  return useMemo(() => {
    // Looks only at the first content entry of the post type's screen. A missing id is looked up
    // as 0, and an absent screen or empty content counts as no calendar.
    const isCalendar = (id = 0) => posts[id]?.content?.[0]?.organism === "calendarCollection";
    // The QR code flag takes precedence, even if an id is present. For posts, the calendar check
    // is passed on as `resetFeedsDetailsFetchData`.
    const open = ({ id, contentType = "", navigateToQrcode }: PressedPostType) =>
      navigateToQrcode
        ? newsfeedNavigation.navigateToQrCodeComponent()
        : widgetNavigation.navigateToNewsfeedPosts(id, contentType, isCalendar(id));
    return { onPress: pressOf(config, open) };
  }, [config, posts]);
}

/**
 * One of the two settings is enough. Both are read at each call, so a later change of the config
 * takes effect without new callbacks.
 */
const areCategoriesEnabled = () =>
  isSwitchedOn(getSchoolConfig().is_category_enabled) ||
  isSwitchedOn(getCustomerConfig().is_category_enabled);

/** The callbacks of all kinds of widgets, and the function with which widgets request their data. */
export function useWidgetCallbacks(configs: WidgetConfigs, values: WidgetValues) {
  const { doLoadWidgets } = values;
  // The hooks receive single configs rather than `configs`, which `WidgetSource` creates anew on
  // each render. Depending on the whole object would defeat the memos.
  const ALERT_WIDGET = useAlert(configs.alertWidgetConfig, values);
  const CATEGORY_WIDGET = useCategory(configs.categoryWidgetConfig);
  const RECENT_WIDGET = useRecents(values);
  const PROMO_WIDGET = usePromo(configs.promoWidgetConfig);
  const HALL_OF_FAME_WIDGET = useHallOfFame(configs.hallOfFameWidgetConfig, values);
  const POST_TYPES_WIDGET = usePostTypes(configs.postTypesConfig);
  return useMemo(() => {
    const onWidgetLoaded: OnWidgetLoaded = (kind, params = {}) => {
      // Returns before any request if the key had no known type, or if it is a category widget
      // while categories are switched off.
      if (!kind || (kind === widgetTypes.CATEGORY_WIDGET && !areCategoriesEnabled())) return;
      // Hands over a copy, so the store function never holds the widget's own parameter object.
      doLoadWidgets(kind, { ...params });
    };
    return {
      onWidgetLoaded,
      ALERT_WIDGET,
      CATEGORY_WIDGET,
      RECENT_WIDGET,
      PROMO_WIDGET,
      HALL_OF_FAME_WIDGET,
      POST_TYPES_WIDGET,
    };
  }, [
    doLoadWidgets,
    ALERT_WIDGET,
    CATEGORY_WIDGET,
    RECENT_WIDGET,
    PROMO_WIDGET,
    HALL_OF_FAME_WIDGET,
    POST_TYPES_WIDGET,
  ]);
}
