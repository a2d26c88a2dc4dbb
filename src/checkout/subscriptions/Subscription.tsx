/*
 * Shows the subscriptions page as a loading sign, an error with a retry, or the plans, depending
 * on the fetch status. The whole view passes unchanged from `Subscription` to `Plans` and on to
 * the sections, which take the data and callbacks they need. `Plans` sorts the tiers into held,
 * popular and other ones, and `Offer` turns each plan that isn't held into a card.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { lacksCourse, type Plan } from "../plans/planFacts";
import { SubscriptionPlanCard } from "../plans/SubscriptionPlanCard";
import type { SubscriptionsView } from "../plans/useSubscriptions";
import { HeldPlans } from "./HeldPlans";
import { SingleCoursePurchase } from "./SingleCoursePurchase";
import { SubscriptionNavBar } from "./SubscriptionNavBar";

interface OfferProps extends SubscriptionsView {
  plan: Plan;
  isMostPopular?: boolean;
}

/**
 * Adapts one plan to the card. A plan without an id looks up its price under 0, so the lookup
 * always has a key.
 */
function Offer({ data, callbacks, plan, isMostPopular }: OfferProps) {
  const { subscriptionDetails: master, isMasterPlanSubscribed, pricing, currentCourseId } = data;
  return (
    <SubscriptionPlanCard
      plan={plan}
      pricing={pricing[plan.id ?? 0]}
      isMostPopular={isMostPopular}
      // The master plan already includes all other plans.
      isSubscribeDisabled={plan.id !== master.id && isMasterPlanSubscribed}
      isCurrentCourseNotInPlan={lacksCourse(plan, currentCourseId)}
      onSubscribe={() => callbacks.navigateToSubscriptionPlans(plan.seoTitle, plan.id)}
    />
  );
}

function Plans(view: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const { subscriptionDetails: master, mostPopularPlanId, unSubscribedTierIds } = view.data;
  const tierOf = (id: number) => master.tiersData?.[id];
  // A held popular plan is left undefined here, because `HeldPlans` already lists it. Its section
  // then disappears and the heading of the others changes.
  const popular = unSubscribedTierIds.includes(mostPopularPlanId) ? tierOf(mostPopularPlanId) : undefined;
  // With unsubscribed tiers 5 and 6, and 5 as the most popular one, this keeps only tier 6. The
  // master plan then makes it two cards.
  const others: Plan[] = unSubscribedTierIds
    .filter((id) => id !== mostPopularPlanId)
    .flatMap((id) => tierOf(id) ?? []);
  // The array was newly built above, so adding to it leaves the store's data unchanged.
  if (!view.data.isMasterPlanSubscribed) others.push(master);
  return (
    <>
      <HeldPlans {...view} />
      {popular && (
        <>
          <Text category="h6" role="heading">
            {t("popularPlan")}
          </Text>
          <Offer {...view} plan={popular} isMostPopular />
        </>
      )}
      <SingleCoursePurchase {...view} />
      {others.length > 0 && (
        <Text category="h6" role="heading">
          {t(popular ? "otherPremiumPlans" : "premiumPlans")}
        </Text>
      )}
      {others.map((plan) => (
        <Offer key={plan.id} {...view} plan={plan} isMostPopular={plan === master && master.mostPopular} />
      ))}
    </>
  );
}

export function Subscription(view: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  // Scroll events reach the bar through this handle and not through state, so scrolling doesn't
  // render the plans again.
  const bar = useRef<TopNavBarHandle>(null);
  const { subscriptionFetchStatus: status, subscriptionError } = view.data;
  // Idle counts as loading, because before the first request there is neither an error nor a plan
  // to show.
  const isLoading = status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS;
  return (
    <Layout level="4" style={styles.page}>
      <SubscriptionNavBar ref={bar} title={t("subscriptions")} {...view} />
      <PageScroll
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={(event) => bar.current?.handleScroll(event)}
        contentContainerStyle={styles.column}
      >
        {isLoading ? (
          <Loading size="tiny" status="primary" />
        ) : status === fetchStatus.FAILED ? (
          <ErrorComponent errorBody={subscriptionError.errorMessage} refresh={retryOf(subscriptionError)} />
        ) : (
          <Plans {...view} />
        )}
      </PageScroll>
    </Layout>
  );
}

/**
 * The top padding adds the height of the navigation bar to the usual 16, which keeps the first
 * heading below the bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: 16, paddingTop: topNavBar.HEIGHT + 16, gap: 16, flexGrow: 1 },
});
