/*
 * Shows the recently opened courses as a strip of cards under a title, and reports a pressed card
 * by its course id alone.
 */
import { useTranslation } from "@/i18n";
import { RecentAccessedProductSkeletonLoader } from "@/ui-mobile/skeletons";
import { Recents } from "../cards/Recents";
import type { WidgetCallbacks, WidgetData } from "../models";
import { Strip, StripHeader } from "./Strip";

interface RecentWidgetProps {
  data: WidgetData["RECENT_WIDGET"];
  callbacks: WidgetCallbacks["RECENT_WIDGET"];
}

export function RecentWidget({ data: { recentsData, isLoading }, callbacks }: RecentWidgetProps) {
  const { t } = useTranslation("product");
  if (isLoading) return <RecentAccessedProductSkeletonLoader />;
  // Leaving here drops the title too, so it never stands above an empty strip. The loading check
  // comes first because the list may still be empty at that time.
  if (!recentsData.length) return null;
  return (
    <>
      <StripHeader title={t("continueLearning")} />
      <Strip>
        {recentsData.map((item) => (
          <Recents
            key={item.courseId}
            {...item}
            onPress={() => callbacks.onPress({ courseId: item.courseId })}
          />
        ))}
      </Strip>
    </>
  );
}
