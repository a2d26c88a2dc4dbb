/*
 * Collects banners from the promo data, cuts them to the configured number and shows them in a
 * carousel. While there are none, it shows a skeleton if a request is pending, and otherwise
 * nothing.
 */
import { fetchStatus } from "@/core/constants";
import { widgetActionTypes } from "@/core/enums";
import { Carousel } from "@/ui-mobile/carousel";
import { PromoImagesSkeletonLoader } from "@/ui-mobile/skeletons";
import type { PromoWidgetParams } from "../../models/widgets";
import type { WidgetCallbacks, WidgetData } from "../models";

interface PromoWidgetProps {
  data: WidgetData["PROMO_WIDGET"];
  callbacks: WidgetCallbacks["PROMO_WIDGET"];
  widgetDataParams?: PromoWidgetParams;
  idx?: number | string;
  /** Keys of the banners that this widget has requested. */
  wanted?: readonly string[];
}

const DEFAULT_COUNT = 5;
const waiting: readonly (number | undefined)[] = [fetchStatus.IDLE, fetchStatus.IN_PROGRESS];

/** The school's banners. */
export function PromoWidget(props: PromoWidgetProps) {
  const { data, callbacks, widgetDataParams = {}, idx = 0, wanted = [] } = props;
  const own = data.promoData[idx];
  // An entry stored under `idx` takes precedence. Without one, the entries of the requested keys
  // are joined in the order of `wanted`, and keys that have no entry yet are skipped.
  const entries = own ? [own] : wanted.flatMap((key) => data.promoData[key] ?? []);
  const banners = entries.flatMap((entry) => entry.data);
  if (!banners.length)
    return entries.some((entry) => waiting.includes(entry.fetchStatus)) ? (
      <PromoImagesSkeletonLoader />
    ) : null;
  // A missing count or 0 becomes 5, and "3" becomes 3. Text such as "abc" becomes NaN, which shows
  // all banners.
  const count = Number(widgetDataParams.noOfItemToBeShown || DEFAULT_COUNT);
  return (
    <Carousel
      items={Number.isNaN(count) ? banners : banners.slice(0, count)}
      centerMode={Boolean(widgetDataParams.carouselCenterMode)}
      onPress={(id) => callbacks.onPress(widgetActionTypes.NAVIGATE_ACTION, { id })}
    />
  );
}
