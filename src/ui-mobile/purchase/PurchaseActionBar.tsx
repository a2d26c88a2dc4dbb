import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { InColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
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
    <Layout level="1">
      <Divider variant="full-bleed" />
      <InColumn style={styles.bar}>
        <Text category="h6" numberOfLines={1} style={styles.price}>
          {price}
        </Text>
        <EnrollmentButton {...props} mode="bar" />
      </InColumn>
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  price: { flex: 1 },
});
