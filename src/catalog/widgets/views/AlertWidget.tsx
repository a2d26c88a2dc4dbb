/*
 * Shows the live classes as a strip of cards below a header with a link to the full list. The data
 * decides between a skeleton, nothing and the strip, and presses go to the callbacks with the id
 * of the class.
 */
import { widgetActionTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { LiveClassAlertSkeletonLoader } from "@/ui-mobile/skeletons";
import { AlertCard } from "../cards/AlertCard";
import type { WidgetCallbacks, WidgetData } from "../models";
import { Strip, StripHeader } from "./Strip";

interface AlertWidgetProps {
  data: WidgetData["ALERT_WIDGET"];
  callbacks: WidgetCallbacks["ALERT_WIDGET"];
}

/** Upcoming live classes. */
export function AlertWidget({ data: { alerts, isLoading }, callbacks }: AlertWidgetProps) {
  const { t } = useTranslation("product");
  // Loading is checked first, because the list can still be empty then and the widget would show
  // nothing instead of the skeleton.
  if (isLoading) return <LiveClassAlertSkeletonLoader />;
  // Without classes the header is left out too, so no title stands above an empty strip.
  if (!alerts.length) return null;
  return (
    <>
      <StripHeader title={t("upcomingLiveClasses")} link={t("viewAll")} onViewAll={callbacks.onViewAll} />
      <Strip>
        {alerts.map((item) => (
          <AlertCard
            key={item.id}
            item={item}
            onPress={() => callbacks.onPress(widgetActionTypes.NAVIGATE_ACTION, { alertId: item.id })}
          />
        ))}
      </Strip>
    </>
  );
}
