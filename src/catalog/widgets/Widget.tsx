/*
 * Renders one widget of the type given in its props and requests its data. `useWanted` works out
 * the request's parameters from the props and the theme's settings, `useRequest` sends them, and
 * `views` turns the type into the matching component. A widget with a name is wrapped in `Room`,
 * which reserves height according to the outcome found for those same parameters. `WidgetAhead`
 * makes the same request but renders nothing, and `isSame` decides when a mounted `Widget` can
 * skip a render.
 */
import { memo, type ReactNode, useEffect, useRef } from "react";
import type { CustomerConfig } from "@/core/config";
import { isSwitchedOn } from "@/core/config";
import { WidgetTypeKeyInConfig, type WidgetTypes, widgetTypes } from "@/core/enums";
import { useWidgetOf } from "@/ui-mobile/theme";
import { promoKeys } from "./data/promos";
import { getWidgetParams, type WidgetDataParams, wantedBy } from "./keys";
import type { OnUIStateChange, WidgetCallbacks, WidgetData } from "./models";
import { findOutcome, Room } from "./Room";
import { AlertWidget } from "./views/AlertWidget";
import { CategoryWidget } from "./views/CategoryWidget";
import { HallOfWidget } from "./views/HallOfWidget";
import { PostTypesWidgetComponent } from "./views/PostTypesWidgetComponent";
import { PromoWidget } from "./views/PromoWidget";
import { RecentWidget } from "./views/RecentWidget";

export interface WidgetExport {
  /** The key of the widget's stored height. Without a name, no height is reserved while the widget loads. */
  name?: string;
  widgetType?: WidgetTypes;
  widgetData: WidgetData;
  widgetCallbacks: WidgetCallbacks;
  widgetDataParams?: WidgetDataParams;
  pageData?: {
    /** Whether the newsfeed is loading its posts. Taps on the post types are ignored during this time. */
    POST_TYPES_WIDGET?: { showWidgetLoading?: boolean };
    /** `idx` is the id of the post type whose posts are shown as banners. */
    PROMO_WIDGET?: { idx?: number | string };
  };
  onUIStateChange?: OnUIStateChange;
  currentCategoryId?: number | null;
  customerConfig?: CustomerConfig;
}

function useWanted({ widgetType, widgetDataParams, pageData }: WidgetExport): object {
  // Hooks must run on every render, so this comes before the check for a type, and a missing type
  // falls back to an empty key.
  const settings = useWidgetOf(WidgetTypeKeyInConfig[widgetType ?? ""] ?? "");
  if (!widgetType) return {};
  const params = wantedBy(widgetType, widgetDataParams, settings);
  // The promo request also depends on the page's `idx`, which comes from `pageData` and not from
  // the widget's params.
  return widgetType === widgetTypes.PROMO_WIDGET ? { ...params, idx: pageData?.PROMO_WIDGET?.idx } : params;
}

/**
 * This is a component of its own because it calls a hook. The functions in `views` are called
 * directly, so a hook inside one of them would change the number of hooks in `Widget` whenever the
 * type changes.
 */
function PromoOf(props: WidgetExport & { wanted: object }) {
  const { widgetData, widgetCallbacks, widgetDataParams, pageData } = props;
  // The page's params are spread last and win over the theme's: `{ a: 1 }` from the theme and `{
  // a: 2 }` from the page give `{ a: 2 }`.
  const given = {
    ...useWidgetOf(WidgetTypeKeyInConfig.PROMO_WIDGET ?? ""),
    ...widgetDataParams?.PROMO_WIDGET,
  };
  return (
    <PromoWidget
      data={widgetData.PROMO_WIDGET}
      callbacks={widgetCallbacks.PROMO_WIDGET}
      widgetDataParams={getWidgetParams(widgetTypes.PROMO_WIDGET, { PROMO_WIDGET: given })}
      idx={pageData?.PROMO_WIDGET?.idx ?? 0}
      wanted={promoKeys(props.wanted)}
    />
  );
}

/**
 * The `Record` type makes the compiler demand an entry for each widget type. `Widget` calls the
 * entries as functions, so it can see when one returns nothing.
 */
const views: Record<WidgetTypes, (props: WidgetExport & { wanted: object }) => ReactNode> = {
  ALERT_WIDGET: ({ widgetData, widgetCallbacks }) => (
    <AlertWidget data={widgetData.ALERT_WIDGET} callbacks={widgetCallbacks.ALERT_WIDGET} />
  ),
  // Gives false while the school's categories are switched off. The data is still requested,
  // because `useRequest` doesn't look at this switch.
  CATEGORY_WIDGET: ({ widgetData, widgetCallbacks, widgetDataParams, customerConfig, ...screen }) =>
    isSwitchedOn(customerConfig?.is_category_enabled) && (
      <CategoryWidget
        data={widgetData.CATEGORY_WIDGET}
        callbacks={widgetCallbacks.CATEGORY_WIDGET}
        widgetDataParams={getWidgetParams(widgetTypes.CATEGORY_WIDGET, widgetDataParams)}
        onUIStateChange={screen.onUIStateChange}
        currentCategoryId={screen.currentCategoryId}
      />
    ),
  RECENT_WIDGET: ({ widgetData, widgetCallbacks }) => (
    <RecentWidget data={widgetData.RECENT_WIDGET} callbacks={widgetCallbacks.RECENT_WIDGET} />
  ),
  PROMO_WIDGET: (props) => <PromoOf {...props} />,
  HALL_OF_FAME_WIDGET: ({ widgetData, widgetCallbacks }) => (
    <HallOfWidget data={widgetData.HALL_OF_FAME_WIDGET} callbacks={widgetCallbacks.HALL_OF_FAME_WIDGET} />
  ),
  POST_TYPES_WIDGET: ({ widgetData, widgetCallbacks, widgetDataParams, pageData }) => (
    <PostTypesWidgetComponent
      data={{
        ...widgetData.POST_TYPES_WIDGET,
        isNewsfeedFetchStatusInProgress:
          Boolean(pageData?.POST_TYPES_WIDGET?.showWidgetLoading) || widgetData.POST_TYPES_WIDGET.isLoading,
      }}
      callbacks={widgetCallbacks.POST_TYPES_WIDGET}
      widgetDataParams={getWidgetParams(widgetTypes.POST_TYPES_WIDGET, widgetDataParams)}
    />
  ),
};

/** Requests a widget's data when the widget is mounted, and again after each refresh. */
function useRequest(props: WidgetExport): object {
  const { widgetType, widgetData, widgetCallbacks } = props;
  const wanted = useWanted(props);
  // The request should depend only on the type and the refresh timestamp, yet use the latest
  // params and callbacks. The ref hands these over without making them dependencies.
  const newest = useRef({ wanted, widgetCallbacks });
  // Runs after every render, and has to stay above the request's effect: effects run in the order
  // in which they are declared, so the request would otherwise read values from an earlier render.
  useEffect(() => {
    newest.current = { wanted, widgetCallbacks };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh changes the timestamp
  useEffect(() => {
    // Changed params alone don't cause a request. They are used once the type or the timestamp
    // changes.
    if (widgetType) newest.current.widgetCallbacks.onWidgetLoaded(widgetType, newest.current.wanted);
  }, [widgetType, widgetData.widgetRefetchTimeStamp]);
  return wanted;
}

/** Requests the data of a widget that isn't rendered yet. */
export function WidgetAhead(props: WidgetExport) {
  useRequest(props);
  return null;
}

/**
 * Compares the settings by content, so new but equal objects don't cause a render. The order of
 * keys counts, but a key with an undefined value is left out: `{ a: undefined }` and `{}` give the
 * same text.
 */
const settingsOf = ({ widgetDataParams, pageData }: WidgetExport) =>
  JSON.stringify([widgetDataParams, pageData]);

/** A widget only re-renders when its own data or settings have changed, not with the data of other widgets. */
function isSame(one: WidgetExport, other: WidgetExport): boolean {
  const { widgetType: kind } = other;
  // Widgets without a type render nothing, so two of them are the same whatever their other props
  // are.
  if (!kind) return !one.widgetType;
  // A prop that is missing here can change without a render, and then the effects in `useRequest`
  // don't run either. A new prop that affects the widget therefore has to be added. The timestamp
  // is compared because a refresh must reach the request's effect even if the widget's own data is
  // unchanged.
  return (
    one.widgetType === kind &&
    one.name === other.name &&
    one.widgetData[kind] === other.widgetData[kind] &&
    one.widgetData.widgetRefetchTimeStamp === other.widgetData.widgetRefetchTimeStamp &&
    one.widgetCallbacks[kind] === other.widgetCallbacks[kind] &&
    one.onUIStateChange === other.onUIStateChange &&
    one.currentCategoryId === other.currentCategoryId &&
    one.customerConfig === other.customerConfig &&
    settingsOf(one) === settingsOf(other)
  );
}

export const Widget = memo(function Widget(props: WidgetExport) {
  const { name, widgetType, widgetData } = props;
  const wanted = useRequest(props);
  // Comes after `useRequest`, because returning earlier would skip its hooks.
  if (!widgetType) return null;
  const view = views[widgetType]({ ...props, wanted });
  if (!name) return view;
  // A view that returned nothing counts as "there", so that no height is reserved for a widget
  // that isn't shown, such as categories that are switched off.
  return (
    <Room name={name} outcome={view ? findOutcome(widgetType, widgetData, wanted) : "there"}>
      {view}
    </Room>
  );
}, isSame);
