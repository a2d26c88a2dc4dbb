/*
 * Shows a plan as a card with its title, validity, price and a button to choose it. The card holds
 * no state: `onChoose` and `onExplain` hand the plan back to the caller, which decides what is
 * selected and whether the details open. `Price` renders the amounts, and the helpers in
 * `planTexts` format them, so that the card and the details write amounts alike.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { DiscountBadge } from "@/ui-mobile/pricing";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { Plan } from "./models";
import { amountText, instalmentText, isFree, validityText } from "./planTexts";

export interface PricingPlanCardProps<Item extends Plan> {
  priceItem: Item;
  isSelectedPlan: boolean;
  /** The currency symbol in front of each amount. */
  currency: string;
  onChoose: (plan: Item) => void;
  /**
   * Called from the link to the details, which free plans don't have.
   */
  onExplain: (plan: Item) => void;
}

/**
 * Puts the amount to pay first and, if there is a discount, the list price after it, struck
 * through. With an `actualPrice` of 2000, a `discountPrice` of 1500 and "₹" this gives "₹ 1,500"
 * and then "₹ 2,000". A `discountPrice` of 0 counts as no discount.
 */
function Price({ plan, currency }: { plan: Plan; currency: string }) {
  const { t } = useTranslation();
  // A free plan shows the word even if it has an `actualPrice`.
  const listPrice = isFree(plan) ? t("product:free").toUpperCase() : amountText(currency, plan.actualPrice);
  // An empty text leaves out the line, for example for a plan without `recurringDuration`.
  const instalment = instalmentText(plan, t);
  return (
    <View style={styles.price}>
      <Text category="h6">{plan.discountPrice ? amountText(currency, plan.discountPrice) : listPrice}</Text>
      {instalment ? (
        <Text category="c1" appearance="hint">
          {instalment}
        </Text>
      ) : null}
      {plan.discountPrice ? (
        <Text category="p2" appearance="hint" style={styles.old}>
          {listPrice}
        </Text>
      ) : null}
      {plan.discountPercentage ? (
        <DiscountBadge
          text={t("payment:planDiscountPercentage", { discountPercentage: plan.discountPercentage })}
        />
      ) : null}
    </View>
  );
}

export function PricingPlanCard<Item extends Plan>(props: PricingPlanCardProps<Item>) {
  const { priceItem: plan, isSelectedPlan, currency, onChoose, onExplain } = props;
  const { t } = useTranslation();
  const colors = useKittenTheme();
  // A free plan replaces this label with the one for enrolling, even if it is selected. Then only
  // the button's `status` shows the selection.
  const choose = isSelectedPlan ? t("payment:selected") : t("product:buyNow");
  const frame = {
    borderColor: colors["border-basic-color-3"],
    backgroundColor: colors["background-basic-color-1"],
  };
  return (
    <View style={[styles.card, frame]}>
      <View style={styles.head}>
        <Text category="h6" numberOfLines={2} style={styles.title}>
          {plan.title}
        </Text>
        {!isFree(plan) && (
          <Pressable role="button" hitSlop={10} style={styles.details} onPress={() => onExplain(plan)}>
            <StatusIcon name={iconConstants.infoCircular} status="primary" />
            <Text category="c1" status="primary" style={styles.link}>
              Details
            </Text>
          </Pressable>
        )}
      </View>
      <Text category="p2" appearance="hint" numberOfLines={2} style={styles.about}>
        {[plan.shortDescription, validityText(plan, t)].filter(Boolean).join(" • ")}
      </Text>
      <Price plan={plan} currency={currency} />
      <Button
        size="small"
        appearance="outline"
        status={isSelectedPlan ? "basic" : plan.isDefaultPlan ? "primary" : "secondary"}
        text={(isFree(plan) ? t("product:enrollForFree") : choose).toUpperCase()}
        style={styles.button}
        onPress={() => onChoose(plan)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, padding: 16, gap: 8 },
  head: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1 },
  about: { textTransform: "capitalize" },
  details: { flexDirection: "row", alignItems: "center", gap: 4 },
  link: { textDecorationLine: "underline" },
  price: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  old: { textDecorationLine: "line-through" },
  button: { alignSelf: "flex-start" },
});
