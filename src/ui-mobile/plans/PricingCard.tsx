/*
 * Shows one price as a card with a radio button, its validity and, if there is a discount, the old
 * price and the percentage saved. The card doesn't store whether it is checked; it only passes its
 * plan to `onPress`. `useValidity` supplies the text beside the radio button, which is also the
 * button's accessibility label.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { formatDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { CardBase } from "@/ui-mobile/cards";
import { Radio } from "@/ui-mobile/controls";
import { Badge } from "@/ui-mobile/pricing";
import { Text } from "@/ui-mobile/text";

/** The price of a product, or of one of its plans. */
export interface PricedPlan {
  priceId?: number;
  validity?: number;
  courseValidityDays?: number;
  courseEndDate?: string | null;
  localizedActualPrice?: string;
  localizedDiscountPrice?: string;
  /**
   * Decides whether the card shows a discount. If it is 0 or missing, only `localizedActualPrice`
   * appears, and `discountPercentage` is ignored.
   */
  discountPrice?: number;
  discountPercentage?: number;
}

interface PricingCardProps<Plan extends PricedPlan> {
  variablePrice: Plan;
  isChecked: boolean;
  isPopular?: boolean;
  disabled?: boolean;
  wrapperStyles?: ViewStyle;
  onPress: (plan: Plan) => void;
}

/** Text that says how long a plan is valid. Empty if the school hasn't set a limit. */
export function useValidity({ courseEndDate, validity, courseValidityDays }: PricedPlan): string {
  const { t } = useTranslation("common");
  // A fixed end date wins over a number of days.
  if (courseEndDate) return `${t("expiresOn")} ${formatDate(courseEndDate, "MMM DD, YYYY")}`;
  // `||` also skips 0, so a `validity` of 0 with `courseValidityDays` of 90 gives 90 days.
  const days = validity || courseValidityDays;
  // `count` lets the translation choose between singular and plural.
  return days ? `${days} ${t("day", { count: Number(days) })} ${t("validity")}` : "";
}

export function PricingCard<Plan extends PricedPlan>(props: PricingCardProps<Plan>) {
  const { variablePrice: plan, isChecked, isPopular, disabled = false, wrapperStyles, onPress } = props;
  const { t } = useTranslation("common");
  const validity = useValidity(plan);
  // Shared by the card and its radio button, so a press on either reports the same plan.
  const choose = () => onPress(plan);
  return (
    <CardBase style={[styles.card, wrapperStyles]} disabled={disabled} onPress={choose}>
      <View style={styles.line}>
        <Radio checked={isChecked} disabled={disabled} accessibilityLabel={validity} onChange={choose} />
        <Text category="s2" style={styles.validity}>
          {validity}
        </Text>
        {isPopular && <Badge value={t("popular")} size="tiny" shape="rounded" category="label" />}
        {plan.discountPrice ? (
          <Text category="p2" appearance="hint" style={styles.old}>
            {plan.localizedActualPrice}
          </Text>
        ) : null}
        <Text category="s1">
          {plan.discountPrice ? plan.localizedDiscountPrice : plan.localizedActualPrice}
        </Text>
      </View>
      {plan.discountPrice && plan.discountPercentage ? (
        <Text category="label" status="success" style={styles.saved}>
          {t("discountOff_with_count", { count: plan.discountPercentage }).toUpperCase()}
        </Text>
      ) : null}
    </CardBase>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  validity: { flex: 1 },
  old: { textDecorationLine: "line-through" },
  saved: { textAlign: "right" },
});
