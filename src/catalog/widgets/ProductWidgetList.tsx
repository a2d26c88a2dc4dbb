import { lateView } from "@/ui-mobile/late-views";
import type { ProductWidgetListProps } from "./models";

declare global {
  interface LateViews {
    productWidgetList: ProductWidgetListProps;
    widgetsAhead: ProductWidgetListProps;
    widgetsRoom: ProductWidgetListProps;
  }
}

// It comes with the products, so that the first screen itself stays small.
const WidgetsRoom = lateView("widgetsRoom");

/** The widgets of a screen's header. It stands inside the template of a page with `withWidgets`. */
export const ProductWidgetList = lateView("productWidgetList", WidgetsRoom);

/** Draws nothing: on a screen that waits for its products it has the data of those widgets asked for. */
export const WidgetsAhead = lateView("widgetsAhead");
