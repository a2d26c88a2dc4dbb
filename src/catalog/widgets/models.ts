import type { CustomerConfig } from "@/core/config";
import type { WidgetTypes } from "@/core/enums";
import type { ActionName, Connected, SelectorName } from "@/core/store";
import type { TemplateRecord } from "@/ui-mobile/theme";
import type { useWidgetCallbacks } from "./callbacks/useWidgetCallbacks";
import type { WidgetEntries } from "./entries";

/** Which widgets stand on a screen, as the school's template says. */
export interface ScreenWidgetHeader {
  order?: readonly string[];
  list?: Readonly<Record<string, TemplateRecord | undefined>>;
}

/** What an adapter around a page may change about a kind of widget. Give the same record again while it says the same. */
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

/** What `withWidgets` adds to a page's `data`. */
export interface WidgetPageData {
  /** Missing until the widgets' code is there. */
  widgetData?: WidgetData;
  customerConfig: CustomerConfig;
}

/** What `withWidgets` adds to a page's `callbacks`. */
export interface WidgetPageCallbacks {
  widgetCallbacks?: WidgetCallbacks;
}

export type BoundValues<Names extends readonly (SelectorName | ActionName)[]> = Connected<Names[number]>;

/** Called with what a press on a widget brought, when it changes the screen instead of leaving it. */
export type OnUIStateChange = (pressed: object) => unknown;

export interface ProductWidgetListProps {
  header?: ScreenWidgetHeader;
  onUIStateChange?: OnUIStateChange;
  /** The category of products that the screen shows. */
  currentCategoryId?: number | null;
}

export type OnWidgetLoaded = (kind: WidgetTypes | "" | undefined, params?: object) => void;
