import { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import addressForm from "./address-form/page";
import wholeCheckout from "./checkout/page";
import fastCheckout from "./fast-checkout/page";
import paymentForm from "./payment-webview/page";
import subscriptionPlans from "./subscription-plans/page";
import subscriptions from "./subscriptions/page";

declare global {
  interface RouteParams {
    [routes.CHECKOUT]: undefined;
    [routes.FAST_CHECKOUT]: {
      courseId?: RouteId;
      /** The id of the chosen plan. If it is missing, the default plan is preselected. */
      priceId?: number | string;
      /** The coupon code. */
      code?: string;
      /** The time at which the purchase began. Analytics events use it to identify the purchase. */
      paymentSessionTs?: number | string;
      /** `paymentSessionTs` under the name that links use. */
      cpst?: number | string;
      navigateToDashboardAfterPurchase?: boolean | string;
    };
    [routes.PAYMENT_WEBVIEW]: undefined;
    [routes.ADDRESS_FORM]: {
      flag?: number | string;
      addressConfig?: number | string;
      addressType?: number | string;
      billingAndShipping?: boolean | string;
      courseId?: RouteId;
    };
    [routes.SUBSCRIPTIONS]: { courseId?: RouteId; subscriptionId?: number | string };
    [routes.SUBSCRIPTION_PLANS]: { selectedPlanName?: string; subscriptionId?: number | string };
  }
}

export const pages = {
  [routes.FAST_CHECKOUT]: () => fastCheckout,
  [routes.CHECKOUT]: () => wholeCheckout,
  [routes.PAYMENT_WEBVIEW]: () => paymentForm,
  [routes.ADDRESS_FORM]: () => addressForm,
  [routes.SUBSCRIPTIONS]: () => subscriptions,
  [routes.SUBSCRIPTION_PLANS]: () => subscriptionPlans,
} satisfies Pages;
