/*
 * Maps the routes for checkout, payment, addresses and subscriptions to functions that return
 * their pages. The keys come from `navigatorScreens`, so whoever looks up a page here must use the
 * same constants, not a copied route name.
 */
import addressForm from "@/checkout/address-form/page";
import wholeCheckout from "@/checkout/checkout/page";
import fastCheckout from "@/checkout/fast-checkout/page";
import paymentForm from "@/checkout/payment-webview/page";
import subscriptionPlans from "@/checkout/subscription-plans/page";
import subscriptions from "@/checkout/subscriptions/page";
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "../pageProps";

export const checkout = {
  [routes.FAST_CHECKOUT]: () => fastCheckout,
  [routes.CHECKOUT]: () => wholeCheckout,
  [routes.PAYMENT_WEBVIEW]: () => paymentForm,
  [routes.ADDRESS_FORM]: () => addressForm,
  [routes.SUBSCRIPTIONS]: () => subscriptions,
  [routes.SUBSCRIPTION_PLANS]: () => subscriptionPlans,
} satisfies Pages;
