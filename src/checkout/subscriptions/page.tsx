/*
 * Connects the subscriptions route to its screen. The route argument stays unused, since the props
 * all come from `useSubscriptions`, and `Subscription` is the default template.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { useSubscriptions } from "../plans/useSubscriptions";
import { withFreshStart } from "../plans/withFreshStart";
import { Subscription } from "./Subscription";

const SubscriptionScreen = templateSelector("Subscription", { default: Subscription });

export default withFreshStart(
  navigationGate((_: { route?: PageRoute<"subscriptions"> }) => (
    <SubscriptionScreen {...useSubscriptions()} />
  )),
);
