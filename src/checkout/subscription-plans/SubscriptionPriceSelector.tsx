/*
 * Lets the learner choose a duration and subscribe to the plan. The choice is written to the
 * store, and the price id that comes back from there is used for the purchase. A purchase listener
 * is registered for as long as the component is mounted.
 */
import { useEffect } from "react";
import type { PricingSummary, SetVariablePriceSummary } from "@/catalog";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { BusySign } from "@/ui-mobile/loading";
import { PriceSelector } from "@/ui-mobile/plans";
import { Button } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { CourseNotInPlan } from "../plans/CourseNotInPlan";
import { lacksCourse } from "../plans/planFacts";
import { hasEnded } from "../plans/SubscriptionPlanCard";
import type { SubscriptionsView } from "../plans/useSubscriptions";

/**
 * Lists the prices that the learner can choose from. If `variablePrices` lacks the default price, that price
 * is added with the id 0. If `variablePrices` is empty, there is no choice.
 */
function durationsOf(pricing: PricingSummary): SetVariablePriceSummary[] {
  // What remains after removing these three fields is the default price.
  const { variablePrices, selctedVariablePrice: _, renewPricingPlan: __, ...usual } = pricing;
  const isKnown = usual.actualPrice || usual.courseValidityDays || usual.courseEndDate;
  const isAmongThem = variablePrices.some(({ isDefaultPlan }) => isDefaultPlan);
  // With two variable prices, neither marked as default, and an actual price of 999, the list has
  // three entries, and the first has the id 0.
  return isKnown && variablePrices.length && !isAmongThem
    ? [{ ...usual, priceId: 0 } as never, ...variablePrices]
    : variablePrices;
}

export function SubscriptionPriceSelector({ data, callbacks }: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const color = useKittenTheme()["color-control-default"];
  const {
    currentSubscriptionDetails: plan = {},
    currentSubscriptionPricing: pricing,
    paymentFetchStatus,
  } = data;
  const { addPurchaseListner, removePurchaseListner } = callbacks;
  // Runs again if a listener callback changes, so the callbacks have to stay the same between
  // renders.
  useEffect(() => {
    addPurchaseListner();
    return removePurchaseListner;
  }, [addPurchaseListner, removePurchaseListner]);
  // The master plan includes all tiers, so its subscribers can't buy a single tier.
  const isHeld = Boolean(plan.isUserSubscribed || data.isMasterPlanSubscribed);
  const isPaying = paymentFetchStatus === fetchStatus.IN_PROGRESS;
  // The id 0 stands for the default price, which matches the entry that the list of durations
  // adds.
  const priceId = pricing?.selctedVariablePrice.priceId ?? 0;
  const planId = plan.id ?? 0;
  // While the payment runs, the button has no text, so the busy sign carries this label for screen
  // readers.
  const label = t(plan.isUserSubscribed ? "subscribed" : "subscribe").toUpperCase();
  return (
    <>
      <PriceSelector
        title={t("selectSubscriptionDuration")}
        coursePricing={pricing && { ...pricing, variablePrices: durationsOf(pricing) }}
        currentPriceId={priceId}
        disabled={isHeld}
        onPress={(duration) => callbacks.doSetVariablePrice(duration, planId)}
      />
      <Button
        size="medium"
        text={isPaying ? "" : label}
        accessoryLeft={isPaying ? () => <BusySign accessibilityLabel={label} color={color} /> : undefined}
        disabled={isHeld || hasEnded(plan)}
        onPress={() => callbacks.onSubscribe(planId, priceId)}
      />
      {lacksCourse(plan, data.currentCourseId) && <CourseNotInPlan />}
    </>
  );
}
