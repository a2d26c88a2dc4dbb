/*
 * Lists the plans that the learner already has, tiers first and the master plan last. It only
 * reads the shared view, and a press on a card goes back through the view's callbacks.
 */
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { ActiveSubscriptionPlanCard } from "../plans/ActiveSubscriptionPlanCard";
import type { SubscriptionsView } from "../plans/useSubscriptions";

export function HeldPlans({ data, callbacks }: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const { subscriptionDetails: master, subscribedTierIds, isMasterPlanSubscribed } = data;
  // An id without details in `tiersData` adds an empty list, so it gets no card instead of an
  // undefined plan.
  const tiers = subscribedTierIds.flatMap((id) => master.tiersData?.[id] ?? []);
  const plans = isMasterPlanSubscribed ? [...tiers, master] : tiers;
  if (!plans.length) return null;
  return (
    <>
      <Text category="h6" role="heading">
        {t("allPlans")}
      </Text>
      {plans.map((plan) => (
        <ActiveSubscriptionPlanCard
          key={plan.id}
          plan={plan}
          onPress={() => callbacks.navigateToSubscriptionPlans(plan.seoTitle, plan.id)}
        />
      ))}
    </>
  );
}
