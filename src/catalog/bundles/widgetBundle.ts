import { type Bundle, doNothing, stateBundle } from "@/core/store";
import type { WidgetTypes } from "@/ui-mobile/enums";

declare global {
  interface StoreStates {
    widgetBundle: { loadedWidgets: WidgetTypes[] };
  }
  interface StoreActions {
    /** A widget is on the screen and needs its data. */
    doLoadWidgets(kind: WidgetTypes, parameters?: object): void;
  }
}

/** Widgets of the dashboard. */
export const widgetBundle: Bundle = {
  ...stateBundle("widgetBundle", { loadedWidgets: [] }),
  doLoadWidgets: doNothing,
};
