/*
 * Shows a single plan on a full page: rows with its price, interest, discount and total, then the
 * long description if there is one. `useRows` turns the plan into pairs of finished texts, and the
 * component only lays them out.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { Plan } from "./models";
import { amountText, instalmentText } from "./planTexts";

interface PricingPlanDetailsProps {
  priceItem: Plan;
  currency: string;
  onClose: () => void;
}

/**
 * A hook, because it needs `useTranslation`, so it must run on every render. The labels also serve
 * as React keys and must stay unique.
 */
function useRows(plan: Plan, currency: string): [label: string, value: string][] {
  const { t } = useTranslation();
  const amount = (value?: number | null) => amountText(currency, value);
  const isInParts = plan.pricingType === "instalment" && plan.instalmentPrice;
  // Three instalments of 1000 give "₹ 1,000 x 3". Without a count the list price appears.
  const price =
    isInParts && plan.InstallmentCount
      ? `${amount(plan.instalmentPrice)} x ${plan.InstallmentCount}`
      : amount(plan.actualPrice);
  // A plan in instalments totals its discounted price, or the list price if there is no discount.
  const total = isInParts ? plan.discountPrice || plan.actualPrice : plan.payableAmount;
  // The discount row shows `discountedPrice`, the amount taken off, and not the reduced price:
  // 2000 reduced to 1500 gives "₹ 500 (25%)".
  return [
    ["Plan", price],
    ["Interest", "0%"],
    ["Discount", plan.discountPrice ? `${amount(plan.discountedPrice)} (${plan.discountPercentage}%)` : "0"],
    ["TotalCost", amount(total) + instalmentText(plan, t)],
  ];
}

export function PricingPlanDetails({ priceItem: plan, currency, onClose }: PricingPlanDetailsProps) {
  const colors = useKittenTheme();
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={plan.title} navigationIcon="back" navigationAction={onClose} />
      <PageScroll column="form" contentContainerStyle={styles.column}>
        {useRows(plan, currency).map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text category="p1" style={styles.label}>{` • ${label}`}</Text>
            <Text category="p1" style={styles.value}>{` : ${value}`}</Text>
          </View>
        ))}
        {plan.longDescription ? (
          <View style={[styles.box, { borderColor: colors["border-basic-color-3"] }]}>
            <Text category="p1">{plan.longDescription}</Text>
          </View>
        ) : null}
      </PageScroll>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: 16, gap: 12 },
  row: { flexDirection: "row" },
  label: { width: 96 },
  value: { flex: 1 },
  box: { borderWidth: 1, borderRadius: 8, padding: 16 },
});
