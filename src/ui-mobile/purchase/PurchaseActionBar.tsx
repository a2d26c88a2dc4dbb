import { useTranslation } from "@/i18n";
import { ActionBar } from "@/ui-mobile/action-bar";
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

/**
 * A bar at the bottom of the page that repeats the price and the purchase button. It is shown when the purchase button
 * in the page's content is scrolled out of view.
 */
export function PurchaseActionBar(props: Pick<EnrollmentButtonProps, "data" | "callbacks">) {
  const price = usePriceText(props.data);
  return (
    <Layout level="1">
      <Divider variant="full-bleed" />
      <ActionBar
        column="text"
        accessoryLeft={() => <Text category="h6">{price}</Text>}
        accessoryRight={() => <EnrollmentButton {...props} mode="bar" />}
      />
    </Layout>
  );
}
