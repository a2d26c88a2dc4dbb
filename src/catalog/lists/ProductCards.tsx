/*
 * Draws a product either as a full-width row or as a tile of given width, combining its details
 * with live values from the store. Both look up the price by `id` and format it through
 * `usePrice`, and both open the product when pressed. Only the row also shows progress.
 */
import { StyleSheet, View } from "react-native";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { CourseType, EnrollmentState } from "@/ui-mobile/enums";
import { MediaCard, WideCard } from "@/ui-mobile/product-cards";
import type { PricingSummary } from "../models/pricing";
import type { CourseDetails } from "../models/products";
import { openProduct } from "./openProduct";

/**
 * `id` is the key into the store's prices and completion data, so it must belong to `product`.
 */
interface CardProps {
  id: number;
  product: CourseDetails;
}

/** How many percent of a course's lessons the learner has finished. */
export const completionOf = (completed: readonly number[] | undefined, lessonCount: number): number =>
  lessonCount ? Math.min(100, Math.round(((completed?.length ?? 0) / lessonCount) * 100)) : 0;

/**
 * The order of the checks matters: a price that isn't there gives an empty text, and only a known
 * price without an amount reads "Free". The translation hook stays above the returns because hooks
 * must run in every render.
 */
function usePrice(price: PricingSummary | undefined): string {
  const { t } = useTranslation();
  if (!price) return "";
  if (!price.actualPrice) return t("Free");
  return price.discountPrice ? price.localizedDiscountPrice : price.localizedActualPrice;
}

/** One product in a list from top to bottom, with how far the learner has come. */
export function ProductRow({ id, product }: CardProps) {
  const { courseCompletionData, pricing } = useStore("selectCourseCompletionData", "selectPricing");
  const isOwn = product.enrollmentState !== EnrollmentState.NOT_ENROLLED;
  const price = usePrice(pricing[id]);
  // Undefined means that progress doesn't apply, which differs from 0: a course just begun still
  // shows "0 %". With 3 of 8 lessons completed, 37.5 is rounded to 38.
  const progress =
    isOwn && product.courseType === CourseType.COURSE
      ? completionOf(courseCompletionData?.[id], product.lessonCount)
      : undefined;
  return (
    <View style={styles.row}>
      <WideCard
        cardSize="medium"
        title={product.courseTitle ?? ""}
        thumbnailTitle={product.courseTitle ?? ""}
        image={product.courseImageUrl}
        description={isOwn ? product.courseShortDescription : `${product.courseShortDescription} · ${price}`}
        progressBarPercentage={progress}
        progressBarSupportText={progress === undefined ? undefined : `${progress} %`}
        onPress={() => openProduct(id, product)}
      />
    </View>
  );
}

/** One product among others side by side. */
export function ProductTile({ id, product, width }: CardProps & { width: number }) {
  const { pricing } = useStore("selectPricing");
  const price = usePrice(pricing[id]);
  return (
    <View style={styles.tile}>
      <MediaCard
        body
        actionBar
        hideIcon
        width={width}
        title={product.courseTitle ?? ""}
        caption={product.courseShortDescription}
        image={product.courseImageUrl}
        actionBarText={price}
        onCardPress={() => openProduct(id, product)}
      />
    </View>
  );
}

/**
 * Tiles are padded on the left but not on the right, so neighbours are 16 apart instead of 32.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 6 },
  tile: { paddingLeft: 16, paddingBottom: 8 },
});
