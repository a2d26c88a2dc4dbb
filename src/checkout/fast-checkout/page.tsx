/*
 * Registers the checkout as a page and turns the route's `navigateToDashboardAfterPurchase` param
 * into `isFromPlans`, which is false if the param is missing.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FastCheckout } from "./FastCheckout";

const FastCheckoutScreen = templateSelector("FastCheckout", { default: FastCheckout });

/** The checkout of one product, for learners and visitors. */
export default navigationGate(({ route }: { route: PageRoute<"fastCheckout"> }) => (
  <FastCheckoutScreen isFromPlans={Boolean(route.params?.navigateToDashboardAfterPurchase)} />
));
