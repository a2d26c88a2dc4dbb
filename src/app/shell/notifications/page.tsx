/*
 * Builds the notifications page from a view, a navigation gate around it and an adapter around
 * both; `InAppNotifications` is the view's default template, and the view receives only `data` and
 * `callbacks`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { InAppNotifications } from "./InAppNotifications";
import { InAppNotificationsAdapter } from "./InAppNotificationsAdapter";

const InAppNotificationsScreen = templateSelector("InAppNotificationsScreen", {
  default: InAppNotifications,
});

export default InAppNotificationsAdapter<PageProps<"inAppNotifications">>(
  navigationGate(({ data, callbacks }) => <InAppNotificationsScreen data={data} callbacks={callbacks} />),
);
