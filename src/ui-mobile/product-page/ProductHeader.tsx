import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { RatingRow } from "@/ui-mobile/ratings";
import { Text } from "@/ui-mobile/text";
import { type PriceTagRecord, ProductPriceTag } from "./ProductPriceTag";

export interface ProductHeaderProps {
  data: {
    schoolPricingModel?: string;
    courseDetails?: { courseTitle?: string | null; courseRating?: number | null } | null;
    isCoursePurchased: boolean;
    coursePricing?: PriceTagRecord | null;
    /** The product's ratings. Null if the page shows no rating. */
    courseReviewData?: { noOfUsersRated?: number; fetchStatus?: FetchStatus } | null;
  };
}

/** In schools with subscriptions, paid products show "Premium" in place of their price. */
function Price({ coursePricing: pricing, schoolPricingModel }: ProductHeaderProps["data"]) {
  const { t } = useTranslation("product");
  if (!pricing) return null;
  if (schoolPricingModel === "one_time_payment" || !pricing.actualPrice)
    return <ProductPriceTag pricing={pricing} />;
  return (
    <View style={styles.row}>
      <StatusIcon name={iconConstants.lock} status="accent" />
      <Text category="s1">{t("premium")}</Text>
    </View>
  );
}

/** A product's title, its rating, and its price for learners who haven't bought it. */
export function ProductHeader({ data }: ProductHeaderProps) {
  const { courseTitle, courseRating: rating } = data.courseDetails ?? {};
  const { noOfUsersRated: raters, fetchStatus: status } = data.courseReviewData ?? {};
  return (
    <View style={styles.column}>
      <Text category="h5" role="heading" level={1}>
        {courseTitle ?? ""}
      </Text>
      {!data.isCoursePurchased && <Price {...data} />}
      {/* While the number of ratings loads, the invisible row keeps the buttons below it in place. */}
      {rating && (raters ?? status === fetchStatus.IN_PROGRESS) ? (
        <View style={[styles.row, !raters && styles.invisible]} aria-hidden={!raters}>
          <RatingRow rating={rating} height={18} />
          <Text category="s2">{rating}</Text>
          <Text category="p2" appearance="hint">{`(${raters})`}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  invisible: { opacity: 0 },
});
