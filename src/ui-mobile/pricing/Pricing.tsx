import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { DiscountBadge } from "./DiscountBadge";

/** A product's price. The texts are already formatted and include the currency. */
export interface PriceRecord {
  /** 0 for a free product. */
  actualPrice: number;
  /** 0 if there is no discount. */
  discountPrice: number;
  discountPercentage: number;
  localizedActualPrice: string;
  localizedDiscountPrice: string;
}

/** Returns the text of the price that the learner pays. */
export function priceText(pricing: PriceRecord, free: string): string {
  if (pricing.actualPrice === 0) return free.toUpperCase();
  return pricing.discountPrice === 0 ? pricing.localizedActualPrice : pricing.localizedDiscountPrice;
}

export function Pricing({ pricing }: { pricing?: PriceRecord }) {
  const { t } = useTranslation("product");
  if (!pricing) return <View />;
  return (
    <View style={styles.row}>
      <Text category="h6" numberOfLines={1}>
        {priceText(pricing, t("free"))}
      </Text>
      {/* A discount of 0 percent isn't shown. */}
      {pricing.discountPrice !== 0 && pricing.discountPercentage > 0 && (
        <DiscountBadge text={`${pricing.discountPercentage}% OFF`} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a narrow card, the discount wraps below the price.
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 8 },
});
