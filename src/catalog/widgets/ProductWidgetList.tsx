import { lateView } from "@/ui-mobile/late-views";
import type { ProductWidgetListProps } from "./models";
import { WidgetsRoom } from "./WidgetsRoom";

declare global {
  interface LateViews {
    productWidgetList: ProductWidgetListProps;
  }
}

/** The widgets of a screen's header. It stands inside the template of a page with `withWidgets`. */
export const ProductWidgetList = lateView("productWidgetList", WidgetsRoom);
