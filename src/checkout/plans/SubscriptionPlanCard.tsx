/*
 * Draws the card with which a learner compares and opens a plan: picture, title, short
 * description, contents, price and a subscribe button. The price comes from the chosen variable
 * price if it has an id other than 0, otherwise from the plan's default pricing. The parent
 * decides what a press does and whether the viewed course is missing. The check for an ended plan
 * is exported, so that other screens can apply the same rule.
 */
import { StyleSheet, View } from "react-native";
import type { PricingSummary } from "@/catalog";
import { getTimeDifference } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { CardBase } from "@/ui-mobile/cards";
import { Divider } from "@/ui-mobile/loading";
import { PopularBadge, type PricedPlan, useValidity } from "@/ui-mobile/plans";
import { illustrationSize } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { CourseNotInPlan } from "./CourseNotInPlan";
import { PlanHighlights } from "./PlanHighlights";
import type { Plan } from "./planFacts";

interface SubscriptionPlanCardProps {
  plan: Plan;
  /**
   * Without pricing, the card uses an empty price and so shows no amounts.
   */
  pricing?: PricingSummary;
  isMostPopular?: boolean;
  /** Disables only the button. The card still opens the plan. */
  isSubscribeDisabled?: boolean;
  /**
   * Shows the warning and turns the button from filled to outlined, but doesn't disable it.
   */
  isCurrentCourseNotInPlan: boolean;
  /**
   * Called by a press on the card as well as on the button.
   */
  onSubscribe: () => void;
}

/** The price that the learner has chosen, or the plan's default price. */
const shownPrice = (pricing?: PricingSummary): PricedPlan =>
  (pricing?.selctedVariablePrice.priceId ? pricing.selctedVariablePrice : pricing) ?? {};

/**
 * With a discount price, the actual price is struck through and the discounted one stands beside
 * it. If the discount price is missing or 0, only the actual price appears.
 */
function Terms({ price }: { price: PricedPlan }) {
  const textDecorationColor = useKittenTheme()["color-primary-500"];
  const validity = useValidity(price);
  return (
    <View style={styles.row}>
      <Text category="p2" style={styles.fill}>
        {validity}
      </Text>
      {price.discountPrice ? (
        <Text category="p2" appearance="hint" style={[styles.old, { textDecorationColor }]}>
          {price.localizedActualPrice}
        </Text>
      ) : null}
      <Text category="s1">
        {price.discountPrice ? price.localizedDiscountPrice : price.localizedActualPrice}
      </Text>
    </View>
  );
}

/**
 * A plan without an end date never counts as ended. Otherwise a positive time difference means
 * that the end date has passed.
 */
export const hasEnded = ({ endDate }: Plan): boolean => Boolean(endDate) && getTimeDifference(endDate) > 0;

/**
 * The badge is positioned absolutely within the outer view, so it lies over the top right corner
 * of the picture without moving it.
 */
function Picture({ plan, isMostPopular }: Pick<SubscriptionPlanCardProps, "plan" | "isMostPopular">) {
  return (
    <View>
      <Thumbnail source={plan.imageUrl || "featuregraphics"} width={illustrationSize.WIDTH} />
      {isMostPopular && (
        <View style={styles.badge}>
          <PopularBadge />
        </View>
      )}
    </View>
  );
}

export function SubscriptionPlanCard(props: SubscriptionPlanCardProps) {
  // The remaining props are read where they are needed, because the picture receives the whole
  // props object.
  const { plan, isCurrentCourseNotInPlan: isCourseMissing, onSubscribe } = props;
  const { t } = useTranslation("subscription");
  return (
    <CardBase style={styles.card} onPress={onSubscribe}>
      <Picture {...props} />
      <View style={styles.body}>
        <Text category="h6">{plan.title}</Text>
        <Divider variant="full-bleed" />
        {plan.shortDescription ? (
          <View>
            <Text category="p2" numberOfLines={2}>
              {plan.shortDescription}
            </Text>
            <Text category="s2" status="primary">
              {t("viewMore")}
            </Text>
          </View>
        ) : null}
        <PlanHighlights plan={plan} />
        <Divider variant="full-bleed" />
        <Terms price={shownPrice(props.pricing)} />
        <Divider variant="full-bleed" />
        <View style={[styles.row, styles.end]}>
          {isCourseMissing && <CourseNotInPlan />}
          <Button
            size="small"
            appearance={isCourseMissing ? "outline" : "filled"}
            text={t("subscribe").toUpperCase()}
            disabled={props.isSubscribeDisabled || hasEnded(plan)}
            onPress={onSubscribe}
          />
        </View>
      </View>
    </CardBase>
  );
}

/**
 * The card clips its content and has no padding, so the picture fills its width. The validity text
 * takes the free space in its row and pushes the prices to the right.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: "hidden" },
  body: { padding: 16, gap: 12 },
  badge: { position: "absolute", top: 8, right: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  end: { justifyContent: "flex-end" },
  fill: { flex: 1 },
  old: { textDecorationLine: "line-through" },
});
