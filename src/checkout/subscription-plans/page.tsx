/*
 * Connects the route of a single plan to its screen: the page hands its route to the catalog, then
 * spreads the result of `useSubscriptions` into the template, which defaults to
 * `SubscriptionPlan`.
 */
import { useProductsOn } from "@/catalog";
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { useSubscriptions } from "../plans/useSubscriptions";
import { withFreshStart } from "../plans/withFreshStart";
import { SubscriptionPlan } from "./SubscriptionPlan";

const SubscriptionPlansScreen = templateSelector("SubscriptionPlans", { default: SubscriptionPlan });

export default withFreshStart(
  navigationGate(({ route }: { route?: PageRoute<"subscriptionPlans"> }) => {
    useProductsOn(route);
    return <SubscriptionPlansScreen {...useSubscriptions()} />;
  }),
);
