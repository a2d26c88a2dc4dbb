import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { DiscountBadge } from "@/ui-mobile/pricing";
import { Text } from "@/ui-mobile/text";

interface Price {
  actualPrice?: number;
  /** The reduced price that the learner pays. 0 if there is no discount. */
  discountPrice?: number;
  localizedActualPrice?: string;
  localizedDiscountPrice?: string;
}

export interface PriceTagRecord extends Price {
  /** The selected plan. Its price replaces the product's own price. */
  selctedVariablePrice?: Price & { priceId?: number };
}

/** Returns the price that the learner pays, the list price, and the discount in whole percent. */
export function chargedPrice(pricing: PriceTagRecord) {
  const plan = pricing.selctedVariablePrice;
  const isByPlan = plan?.actualPrice !== undefined;
  const price = isByPlan ? plan : pricing;
  const { actualPrice = 0 } = price;
  // Only the selected plan's discount applies. The product's own discount is ignored.
  const discountPrice = (isByPlan && plan.discountPrice) || 0;
  const isReduced = discountPrice > 0 && discountPrice < actualPrice;
  return {
    isFree: actualPrice === 0,
    isReduced,
    listText: price.localizedActualPrice ?? "",
    text: (isReduced ? price.localizedDiscountPrice : price.localizedActualPrice) ?? "",
    percentage: isReduced ? Math.round((1 - discountPrice / actualPrice) * 100) : 0,
  };
}

export interface ProductPriceTagProps {
  pricing: PriceTagRecord;
  /** Colour of the text. Only needed if the price is on a coloured background. */
  priceColor?: string;
  containerPadding?: number;
}

export function ProductPriceTag(props: ProductPriceTagProps) {
  const { pricing, priceColor, containerPadding = 0 } = props;
  const { t } = useTranslation("product");
  const price = chargedPrice(pricing);
  const status = priceColor ? "control" : "basic";
  if (price.isFree)
    return (
      <Text category="h6" status="success" style={{ paddingHorizontal: containerPadding }}>
        {t("free").toUpperCase()}
      </Text>
    );
  return (
    <View style={[styles.row, { paddingHorizontal: containerPadding }]}>
      <Text category="h6" status={status}>
        {price.text}
      </Text>
      {price.isReduced && (
        <Text category="p1" appearance="hint" style={styles.old}>
          {price.listText}
        </Text>
      )}
      {price.percentage > 0 && (
        <DiscountBadge text={t("common:discountOff_with_count", { count: price.percentage }).toUpperCase()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", flexWrap: "wrap", gap: 8 },
  old: { textDecorationLine: "line-through" },
});
