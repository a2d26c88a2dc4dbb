/*
 * Shows a strip of categories with an optional header. The parameters select the content type,
 * which decides which entry of `categoriesData` is read and where the highlighted category comes
 * from. Presses go to the callbacks together with the action from the parameters.
 */
import { fetchStatus } from "@/core/constants";
import { categoryContentTypes, widgetActionTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { CategorySkeletonLoader } from "@/ui-mobile/skeletons";
import type { CategoryWidgetParams } from "../../models/widgets";
import { CategoryCard } from "../cards/CategoryCard";
import type { OnUIStateChange, WidgetCallbacks, WidgetData } from "../models";
import { Strip, StripHeader } from "./Strip";

interface CategoryWidgetProps {
  data: WidgetData["CATEGORY_WIDGET"];
  callbacks: WidgetCallbacks["CATEGORY_WIDGET"];
  widgetDataParams: CategoryWidgetParams;
  onUIStateChange?: OnUIStateChange;
  currentCategoryId?: number | null;
}

/** Categories of products, or of posts. */
export function CategoryWidget(props: CategoryWidgetProps) {
  const { data, callbacks, widgetDataParams, onUIStateChange, currentCategoryId } = props;
  // The parameters can be an empty object. The widget then shows product categories without a
  // header, and a press navigates.
  const { content_type: contentType = categoryContentTypes.PRODUCT, show_view_all } = widgetDataParams;
  const { t } = useTranslation("product");
  const entry = data.categoriesData[contentType];
  const items = entry?.data ?? [];
  // A failed request counts as fetched, otherwise the skeleton would stay after an error. A
  // missing entry counts as not fetched.
  const isFetched = entry?.fetchStatus === fetchStatus.SUCCESS || entry?.fetchStatus === fetchStatus.FAILED;
  // Categories that are already there stay visible during another request, because the skeleton
  // needs an empty list.
  if (!items.length && !isFetched) return <CategorySkeletonLoader />;
  // For products the screen passes the current category as a prop. For posts the selection is part
  // of the widget's data.
  const chosen =
    contentType === categoryContentTypes.PRODUCT ? currentCategoryId : data.currentNewsfeedCategoryId;
  const action = widgetDataParams.action_type ?? widgetActionTypes.NAVIGATE_ACTION;
  // The header doesn't depend on the list, so it can also appear when there are no categories.
  // `onUIStateChange` is passed along with each press for actions that change the current screen.
  return (
    <>
      {show_view_all && (
        <StripHeader
          title={t("categoryWidgetTitle")}
          category="s1"
          link={t("viewAll")}
          onViewAll={() => callbacks.onViewAll({ contentType })}
        />
      )}
      {items.length > 0 && (
        <Strip>
          {items.map((item) => (
            <CategoryCard
              key={item.id}
              id={item.id}
              categoryName={item.categoryName ?? ""}
              categoryImageSrc={item.categoryImageSrc}
              showBorder={item.id === chosen}
              onPress={() => callbacks.onPress(action, { item }, onUIStateChange)}
            />
          ))}
        </Strip>
      )}
    </>
  );
}
