import { navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { navigate, navigateBack, push, replace } from "@/navigation";

export const navigateToPaymentWebView = () => navigate(screens.PAYMENT_WEBVIEW);
export const navigateToAddressForm = (form: RouteParams[typeof screens.ADDRESS_FORM]) =>
  navigate(screens.ADDRESS_FORM, form);
export const navigateToSignin = () => navigate(screens.SIGNIN);
export const replaceToSignin = () => replace(screens.SIGNIN);
export const navigateToSegments = () => navigate(screens.SEGMENT, { isFromProfile: false });

/** The page of a group that was bought. */
export const navigateToTelegramdashboard = ({ uri }: { uri: string }) =>
  navigate(screens.DEEPLINK_WEB, { uri });

/** What has been bought takes the place of its checkout. */
export function leadToProduct(app: AppStore): void {
  if (app.selectNavigationPrevScreen() === screens.COURSE_DETAILS) return void navigateBack();
  replace(screens.COURSE_DETAILS, { productSeo: app.selectCheckoutCourseData().courseSeoTitle });
}

/** The page of one plan: the whole subscription or a tier. */
export const navigateToSubscriptionPlans = (selectedPlanName?: string, subscriptionId?: number) =>
  navigate(screens.SUBSCRIPTION_PLANS, { selectedPlanName, subscriptionId });

/** Buys a plan. What lies between the checkout and the dashboard is left after that. */
export function navigateToFastCheckout(plan: { courseId: number; priceId: number }): void {
  const paymentSessionTs = Date.now();
  navigate(screens.FAST_CHECKOUT, { ...plan, paymentSessionTs, navigateToDashboardAfterPurchase: true });
}

/** Opens a product on top: what a plan holds of one kind, or a course that is sold alone. */
export const pushCourseDetailsScreen = (product: RouteParams[typeof screens.COURSE_DETAILS]) =>
  push(screens.COURSE_DETAILS, { backName: "", courseId: 0, ...product });
