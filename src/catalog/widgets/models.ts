import type { CustomerConfig } from "@/core/config";
import type { WidgetTypes } from "@/core/enums";
import type { ActionName, Connected, SelectorName } from "@/core/store";
import type { TemplateRecord } from "@/ui-mobile/theme";
import type { useWidgetCallbacks } from "./callbacks/useWidgetCallbacks";
import type { WidgetEntries } from "./entries";

/** The widgets of a screen, as configured in the school's template. */
export interface ScreenWidgetHeader {
  order?: readonly string[];
  list?: Readonly<Record<string, TemplateRecord | undefined>>;
}

/**
 * Overrides for one kind of widget on a page. Memoize this object: whenever it is replaced, the callbacks for this kind
 * of widget are created again.
 */
export interface WidgetConfig {
  fetchType?: { actionCreator?: (...args: never[]) => unknown; args?: readonly unknown[] };
  onStateChange?: (pressed: object) => unknown;
  viewAllNavigationRoute?: string;
  navigationRoute?: string;
}

export interface WidgetConfigs {
  alertWidgetConfig?: WidgetConfig;
  categoryWidgetConfig?: WidgetConfig;
  promoWidgetConfig?: WidgetConfig;
  hallOfFameWidgetConfig?: WidgetConfig;
  postTypesConfig?: WidgetConfig;
}

export type WidgetData = WidgetEntries & { widgetRefetchTimeStamp: number | null };

export type WidgetCallbacks = ReturnType<typeof useWidgetCallbacks>;

/** Added to a page's `data` by `withWidgets`. */
export interface WidgetPageData {
  /** Missing until the widgets' code has loaded. */
  widgetData?: WidgetData;
  customerConfig: CustomerConfig;
}

/** Added to a page's `callbacks` by `withWidgets`. */
export interface WidgetPageCallbacks {
  widgetCallbacks?: WidgetCallbacks;
}

export type BoundValues<Names extends readonly (SelectorName | ActionName)[]> = Connected<Names[number]>;

/** Called if a press on a widget changes the content of the current screen instead of opening another screen. */
export type OnUIStateChange = (pressed: object) => unknown;

export interface ProductWidgetListProps {
  header?: ScreenWidgetHeader;
  onUIStateChange?: OnUIStateChange;
  /** The category whose products the screen shows. */
  currentCategoryId?: number | null;
}

export type OnWidgetLoaded = (kind: WidgetTypes | "" | undefined, params?: object) => void;
