import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { InAppNotifications } from "./InAppNotifications";
import { InAppNotificationsAdapter } from "./InAppNotificationsAdapter";

const InAppNotificationsScreen = templateSelector("InAppNotificationsScreen", {
  default: InAppNotifications,
});

export default InAppNotificationsAdapter(
  navigationGate(({ data, callbacks }) => <InAppNotificationsScreen data={data} callbacks={callbacks} />),
);
