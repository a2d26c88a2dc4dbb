import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { network_actions, notifications, type ValueOf, widgetNotifications } from "@/core/constants";
import { WidgetTypeKeyInConfig, type WidgetTypes, widgetTypes } from "@/core/enums";
import type { Action, Bare, Bundle } from "@/core/store";
import { getWidgetType, paramsFor, wantedBy } from "../widgets/keys";
import type { ScreenWidgetHeader } from "../widgets/models";

interface WidgetState {
  /** Kinds of widgets that have requested their data since the cache was last cleared. */
  loadedWidgets: readonly WidgetTypes[];
  /** Time of the last forced refetch. Mounted widgets fetch again when it changes. */
  refetchTimeStamp: number | null;
  /** Whether a request has failed because there was no response. */
  isIncomplete: boolean;
}

declare global {
  interface StoreStates {
    widgetBundle: WidgetState;
  }
  interface StoreSelectors {
    selectCurrentScreenLoadedWidgets: WidgetState["loadedWidgets"];
    selectWidgetRefetchTimeStamp: number | null;
  }
  interface StoreActions {
    /** Requests the data of a mounted widget. */
    doLoadWidgets(kind: WidgetTypes, parameters?: object): void;
    /** Makes the mounted widgets repeat their failed requests. */
    doRetryWidgets(): void;
    /** Requests the data of a screen's widgets before the widgets are rendered. */
    doLoadWidgetsOf(screen: string): void;
  }
  interface StoreMessages {
    [widgetActions.LOAD_WIDGETS]: { payload: { widgetType: WidgetTypes } };
    [widgetActions.RETRY]: Bare;
  }
}

export const widgetActions = Object.freeze({
  LOAD_WIDGETS: "@widget/load_widgets",
  RETRY: "@widget/retry",
} as const);

const WidgetInitialState: WidgetState = { loadedWidgets: [], refetchTimeStamp: null, isIncomplete: false };

/** For each kind of widget: the action that makes its store bundle fetch the data. */
const notificationOf: Record<WidgetTypes, ValueOf<typeof widgetNotifications>> = {
  [widgetTypes.ALERT_WIDGET]: widgetNotifications.ALERT_LOADED,
  [widgetTypes.CATEGORY_WIDGET]: widgetNotifications.CATEGORY_LOADED,
  [widgetTypes.RECENT_WIDGET]: widgetNotifications.RECENTS_LOADED,
  [widgetTypes.PROMO_WIDGET]: widgetNotifications.PROMO_LOADED,
  [widgetTypes.HALL_OF_FAME_WIDGET]: widgetNotifications.HALL_OF_FAME_LOADED,
  [widgetTypes.POST_TYPES_WIDGET]: widgetNotifications.POST_TYPES_LOADED,
};

/**
 * Whether an action makes the widgets repeat failed requests: a retry, opening a screen, or the return of the network.
 * Widgets that have already loaded their data don't request it again.
 */
const isTimeToAskAgain = ({ isIncomplete }: WidgetState, type: string) =>
  type === widgetActions.RETRY ||
  (isIncomplete && (type === notifications.NAVIGATION_CHANGED || type === network_actions.ONLINE));

function reducer(state = WidgetInitialState, action: Action): WidgetState {
  const { type, isUnanswered } = action;
  if (type === notifications.CLEAR_CACHE) return { ...WidgetInitialState, refetchTimeStamp: Date.now() };
  if (isUnanswered) return state.isIncomplete ? state : { ...state, isIncomplete: true };
  if (isTimeToAskAgain(state, type)) return { ...state, refetchTimeStamp: Date.now(), isIncomplete: false };
  if (action.type !== widgetActions.LOAD_WIDGETS) return state;
  const { widgetType } = action.payload;
  return state.loadedWidgets.includes(widgetType)
    ? state
    : { ...state, loadedWidgets: [...state.loadedWidgets, widgetType] };
}

/** Tells widgets when to request their data. */
export const widgetBundle: Bundle = {
  name: "widgetBundle",
  getReducer: () => reducer,
  selectCurrentScreenLoadedWidgets: (state) => state.widgetBundle.loadedWidgets,
  selectWidgetRefetchTimeStamp: (state) => state.widgetBundle.refetchTimeStamp,
  doLoadWidgets:
    (widgetType, widgetParams = {}) =>
    ({ dispatch }) => {
      dispatch({ type: widgetActions.LOAD_WIDGETS, payload: { widgetType } });
      const type = notificationOf[widgetType];
      const isOff =
        widgetType === widgetTypes.CATEGORY_WIDGET && !isSwitchedOn(getCustomerConfig().is_category_enabled);
      if (type && !isOff) dispatch({ type, payload: { widgetType, widgetParams } });
    },
  doRetryWidgets:
    () =>
    ({ dispatch }) => {
      dispatch({ type: widgetActions.RETRY });
    },
  doLoadWidgetsOf:
    (screen) =>
    ({ store }) => {
      const { screen: screens, widget: settings } = getCustomerConfig().mobileTemplateConfig ?? {};
      const header: ScreenWidgetHeader = screens?.[screen]?.header ?? {};
      for (const key of header.order ?? []) {
        const kind = getWidgetType(key);
        const ofSchool = settings?.[WidgetTypeKeyInConfig[kind ?? ""] ?? ""];
        if (kind) store.doLoadWidgets(kind, wantedBy(kind, paramsFor(key, header), ofSchool));
      }
    },
};
