import { lateView } from "@/ui-mobile/late-views";
import type { ProductWidgetListProps } from "./models";

declare global {
  interface LateViews {
    productWidgetList: ProductWidgetListProps;
    widgetsAhead: ProductWidgetListProps;
    widgetsRoom: ProductWidgetListProps;
  }
}

// Placeholders that are shown until the widgets' code has loaded.
const WidgetsRoom = lateView("widgetsRoom");

/** The widgets above a screen's products. Must be rendered inside a page with `withWidgets`. */
export const ProductWidgetList = lateView("productWidgetList", WidgetsRoom);

/** Renders nothing, but requests the data of a screen's widgets while the products are still loading. */
export const WidgetsAhead = lateView("widgetsAhead");
