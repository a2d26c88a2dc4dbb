import { StyleSheet, View } from "react-native";
import type { SetVariablePriceSummary } from "@/catalog";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface PricingPlanChangeCardProps {
  plan?: SetVariablePriceSummary;
  planCount: number;
  /** True if the learner has paid some of the instalments, but not all. The plan can't be changed then. */
  isInstalmentDue: boolean;
  /**
   * True if the coupon code came from a link. Such a coupon is valid only for the chosen plan, so the plan can't be
   * changed.
   */
  isCodeFromAffiliateUrl: boolean;
  onChange: () => void;
  onExplain: (plan: SetVariablePriceSummary) => void;
}

function usePlanLine(plan?: SetVariablePriceSummary): string {
  const { t } = useTranslation("payment");
  if (!plan) return "";
  const { recurringDuration, courseEndDate, validity, formattedValidity, shortDescription } = plan;
  const term = recurringDuration
    ? t("planInstalmentInterval", { days: recurringDuration })
    : courseEndDate
      ? String(formattedValidity?.value ?? "")
      : Boolean(validity) && t("planRelativeValidity", { value: validity });
  return [shortDescription, term].filter(Boolean).join(" • ");
}

/** The chosen plan, with a button that changes it or shows its details. */
export function PricingPlanChangeCard(props: PricingPlanChangeCardProps) {
  const { plan, planCount, isInstalmentDue, isCodeFromAffiliateUrl, onChange, onExplain } = props;
  const { t } = useTranslation("common");
  const colors = useKittenTheme();
  const frame = {
    borderColor: colors["border-basic-color-3"],
    backgroundColor: colors["background-basic-color-1"],
  };
  const canChange = !isInstalmentDue && !isCodeFromAffiliateUrl && planCount > 1;
  return (
    <View style={[styles.card, frame]}>
      <View style={styles.words}>
        <Text category="h6">{plan?.title ?? ""}</Text>
        <Text category="c1" appearance="hint">
          {usePlanLine(plan)}
        </Text>
      </View>
      {(isInstalmentDue || canChange) && (
        <Text
          category="s2"
          status="primary"
          role="button"
          style={styles.action}
          onPress={() => (canChange ? onChange() : plan && onExplain(plan))}
        >
          {t(canChange ? "change" : "details")}
          {" ›"}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderWidth: 1,
    borderRadius: 4,
    padding: 12,
    marginVertical: 10,
  },
  words: { flex: 1, gap: 4 },
  // The padding enlarges the touch target, and the negative margin lets the target extend into the card's padding.
  action: { paddingVertical: 12, paddingLeft: 12, marginVertical: -4 },
});
