/*
 * Renders the part of a product's page where it is bought: a row with the validity, the enrol or
 * buy button, and the dialogs for choosing a plan. While there is no pricing, a loading indicator
 * replaces all of it. The price id is worked out once and handed to both the button and the
 * dialogs, so the two refer to the same plan. Pressing the validity row opens the plan list
 * through the chooser that the caller passes in `plans`, which the dialogs receive as well.
 */
import { Pressable, StyleSheet, View } from "react-native";
import type { TimeValue } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Divider, Loading } from "@/ui-mobile/loading";
import type { Plan, PricedPlan } from "@/ui-mobile/plans";
import { PlanDialogs, type PricingPlansProps } from "@/ui-mobile/plans";
import { Text } from "@/ui-mobile/text";
import { EnrollmentButton, type EnrollmentButtonProps } from "./EnrollmentButton";
import type { PurchaseData } from "./models";

interface ValidityHelper {
  validityCheck(value: TimeValue, isDate: boolean): string;
  getOverallValidity(date: TimeValue | null | undefined, days?: number | null, kind?: unknown): string;
}

export interface PurchaseSectionProps<Item extends Plan & PricedPlan>
  extends Omit<EnrollmentButtonProps, "data" | "mode"> {
  data: PurchaseData<Item>;
  helper: ValidityHelper;
  /** Whether the validity is always shown, even if the school sells its products for a one-time payment. */
  isFromCustomSalesDashboard?: boolean;
  /** If this prop is set, the learner can select another plan. */
  plans?: Pick<PricingPlansProps<Item>, "chooser" | "currency" | "onChoose">;
}

/** Text that says how long the product is valid. Empty if there is no limit. */
function useValidity<Item extends Plan & PricedPlan>({ data, helper }: PurchaseSectionProps<Item>): string {
  const { courseDetails: product, coursePricing: pricing } = data.courseData;
  const plan = pricing?.selctedVariablePrice as PricedPlan | undefined;
  const days = pricing?.courseValidityDays;
  // With fewer than two plans, the product's own values count and the plan's validity is ignored:
  // a single plan of 30 days in a product of 90 days gives the text for 90. Zero days are passed
  // on as null.
  if ((pricing?.variablePrices.length ?? 0) < 2)
    return helper.getOverallValidity(product?.studentCourseExpiryDate, days || null, product?.courseType);
  // An end date of the selected plan takes precedence over its number of days.
  if (plan?.courseEndDate) return helper.getOverallValidity(plan.courseEndDate, days, product?.courseType);
  // The plan's days come before the product's, so 30 and 90 give 30. A plan without days, or with
  // 0, falls back to the product's 90. If both are missing or 0, the text is empty.
  const validity = plan?.validity || days;
  return validity ? helper.validityCheck(validity, false) : "";
}

function Validity<Item extends Plan & PricedPlan>(props: PurchaseSectionProps<Item>) {
  const { t } = useTranslation("product");
  const text = useValidity(props);
  const plans = props.data.courseData.coursePricing?.variablePrices ?? [];
  // Stays undefined with a single plan or without the `plans` prop. The row then loses its button
  // role, can't be pressed and shows no "change" text.
  const change = plans.length > 1 ? props.plans?.chooser.openList : undefined;
  // Without this, a product with no limit and no choice of plans would leave an empty row and a
  // divider. A row with a choice is kept even if its text is empty.
  if (!text && !change) return null;
  return (
    <>
      <Pressable role={change ? "button" : undefined} disabled={!change} style={styles.row} onPress={change}>
        <Text category="s2" style={styles.validity}>
          {text}
        </Text>
        {change && (
          <Text category="s2" status="primary">
            {t("change")}
          </Text>
        )}
      </Pressable>
      <Divider variant="full-bleed" />
    </>
  );
}

/** The product's validity, the button to enrol or buy, and the plans to choose from. */
export function PurchaseSection<Item extends Plan & PricedPlan>(props: PurchaseSectionProps<Item>) {
  const { data, plans, currentPriceId } = props;
  const pricing = data.courseData.coursePricing;
  if (!pricing) return <Loading useThemeBackground size="medium" />;
  const priceId = currentPriceId ?? pricing.selctedVariablePrice?.priceId;
  const hasValidity = data.schoolPricingModel !== "one_time_payment" || props.isFromCustomSalesDashboard;
  return (
    <View style={styles.column}>
      {hasValidity && <Validity {...props} />}
      <EnrollmentButton
        data={data}
        callbacks={props.callbacks}
        currentPriceId={priceId}
        onViewportEnter={props.onViewportEnter}
        onViewportLeave={props.onViewportLeave}
      />
      {plans && <PlanDialogs {...plans} plans={pricing.variablePrices} currentPriceId={priceId} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 40 },
  validity: { flex: 1 },
});
