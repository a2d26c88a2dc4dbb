/*
 * Draws a small wide card for one recent product. The product's kind decides whether the card gets
 * a progress bar or a short translated word in place of the description, never both.
 */
import { assets } from "@/assets";
import { courseType as kinds } from "@/courses";
import { useTranslation } from "@/i18n";
import { WideCard } from "@/ui-mobile/product-cards";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTavoroCtx } from "@/ui-mobile/theme";
import type { RecentItem } from "../entries/RecentProductsUtils";

/** A recently opened product with the learner's progress, or with a label if the product has no progress. */
export function Recents({ onPress, ...item }: RecentItem & { onPress: () => unknown }) {
  const { t } = useTranslation("product");
  const images = useTavoroCtx().assets?.images ?? assets.images;
  // A bundle has no progress here, even if its `courseType` is one of the two kinds that do.
  const hasProgress =
    !item.isProductBundleType && (item.courseType === kinds.COURSE || item.courseType === kinds.TEST_SERIES);
  // A missing percentage counts as 0, so the bar is empty and its text reads "0 %".
  const percentage = item.courseCompletionPercentage ?? 0;
  const progress = { progressBarPercentage: percentage, progressBarSupportText: `${percentage} %` };
  // A function that returns elements, not a text, so that an expired product can have its word in
  // the error colour.
  const word = () =>
    item.isCourseExpired ? (
      <Text category="p2" status="error">
        {t("expired")}
      </Text>
    ) : (
      <Text category="p2">{t("resume")}</Text>
    );
  return (
    <WideCard
      cardSize="small"
      title={item.courseTitle}
      image={item.courseImage || images.defaultRecentEntity}
      containerStyle={{ width: moderateScale(301) }}
      onPress={() => onPress()}
      {...(hasProgress ? progress : { description: word })}
    />
  );
}
