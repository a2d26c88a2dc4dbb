/*
 * Connects the page for live classes to the widgets' data. `withWidgets` supplies `data` and
 * `callbacks` for all widgets, the adapter picks the `ALERT_WIDGET` part of each, and
 * `navigationGate` wraps the view that receives them.
 */
import type { ComponentType } from "react";
import { navigationGate, type PageRoute } from "@/navigation";
import type { WidgetPageCallbacks, WidgetPageData } from "../models";
import { withWidgets } from "../withWidgets";
import { ViewAllAlerts, type ViewAllAlertsProps } from "./ViewAllAlerts";

type PageProps = ViewAllAlertsProps & { route?: PageRoute<"viewAllAlerts"> };

interface AdapterProps {
  data?: WidgetPageData;
  callbacks?: WidgetPageCallbacks;
  route?: PageRoute<"viewAllAlerts">;
}

/** Passes the data and callbacks for live classes to a page. */
const withViewAllAlerts = (Component: ComponentType<PageProps>) =>
  withWidgets(function ViewAllAlertsAdapter({ data, callbacks, ...rest }: AdapterProps) {
    // Both parts can be undefined until the widgets have loaded, which `ViewAllAlerts` handles.
    // `rest` passes on the other props, such as `route`.
    return (
      <Component
        {...rest}
        data={data?.widgetData?.ALERT_WIDGET}
        callbacks={callbacks?.widgetCallbacks?.ALERT_WIDGET}
      />
    );
  });

/**
 * The gate is inside the adapter, so it gets the `route` as well as the selected data. The view
 * itself doesn't need the route.
 */
const ViewAllAlertsPage = withViewAllAlerts(
  navigationGate(({ data, callbacks }: PageProps) => <ViewAllAlerts data={data} callbacks={callbacks} />),
);

export default ViewAllAlertsPage;
