import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { chargedPrice } from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";
import { EnrollmentButton, type EnrollmentButtonProps } from "./EnrollmentButton";
import type { PurchaseData } from "./models";

function usePriceText({ schoolPricingModel, courseData }: PurchaseData): string {
  const { t } = useTranslation("product");
  const { coursePricing: pricing, isSellIndividualEnabled } = courseData;
  const isPlanOnly =
    schoolPricingModel === "subscription_type" ||
    (schoolPricingModel === "combined_type" && !isSellIndividualEnabled);
  if (isPlanOnly || !pricing) return "";
  const price = chargedPrice(pricing);
  return price.isFree ? t("enrollForFree") : price.text;
}

/** The price and the button once more, at the foot of a page whose own button has scrolled out of sight. */
export function PurchaseActionBar(props: Pick<EnrollmentButtonProps, "data" | "callbacks">) {
  const price = usePriceText(props.data);
  return (
    <BottomScreenActionBar column="text">
      <Text category="h6" numberOfLines={1} style={styles.price}>
        {price}
      </Text>
      <EnrollmentButton {...props} mode="bar" />
    </BottomScreenActionBar>
  );
}

const styles = StyleSheet.create({ price: { flex: 1 } });
