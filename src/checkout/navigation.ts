import { navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { type NavigationParams, navigate, navigateBack, push, replace } from "@/navigation";

/** Routes that are opened again with another time show their page afresh. */
const now = () => ({ navigationId: Date.now() });

export const navigateToPaymentWebView = () => navigate(screens.PAYMENT_WEBVIEW);
export const navigateToAddressForm = (params?: NavigationParams) => navigate(screens.ADDRESS_FORM, params);
export const navigateToSignin = () => navigate(screens.SIGNIN, now());
export const replaceToSignin = () => replace(screens.SIGNIN, now());
export const navigateToSegments = () => navigate(screens.SEGMENT, { isFromProfile: false, ...now() });

/** The page of a group that was bought. */
export const navigateToTelegramdashboard = (page: { uri: string }) =>
  navigate(screens.DEEPLINK_WEB, { ...page, ...now() });

/** What has been bought takes the place of its checkout. */
export function leadToProduct(app: AppStore): void {
  if (app.selectNavigationPrevScreen() === screens.COURSE_DETAILS) return void navigateBack();
  replace(screens.COURSE_DETAILS, { productSeo: app.selectCheckoutCourseData().courseSeoTitle, ...now() });
}

/** The page of one plan: the whole subscription or a tier. */
export const navigateToSubscriptionPlans = (selectedPlanName?: string, subscriptionId?: number) =>
  navigate(screens.SUBSCRIPTION_PLANS, { selectedPlanName, subscriptionId, ...now() });

/** Buys a plan. What lies between the checkout and the dashboard is left after that. */
export function navigateToFastCheckout(plan: { courseId: number; priceId: number }): void {
  const { navigationId } = now();
  const purchase = { ...plan, paymentSessionTs: navigationId };
  navigate(screens.FAST_CHECKOUT, { ...purchase, navigationId, navigateToDashboardAfterPurchase: true });
}

/** Opens a product on top: what a plan holds of one kind, or a course that is sold alone. */
export const pushCourseDetailsScreen = (product: NavigationParams) =>
  push(screens.COURSE_DETAILS, { backName: "", courseId: 0, ...product, ...now() });
