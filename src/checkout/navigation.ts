import { navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { navigate, navigateBack, push, replace } from "@/navigation";

export const navigateToPaymentWebView = () => navigate(screens.PAYMENT_WEBVIEW);
export const navigateToAddressForm = (form: RouteParams[typeof screens.ADDRESS_FORM]) =>
  navigate(screens.ADDRESS_FORM, form);
export const navigateToSignin = () => navigate(screens.SIGNIN);
export const replaceToSignin = () => replace(screens.SIGNIN);
export const navigateToSegments = () => navigate(screens.SEGMENT, { isFromProfile: false });

/** Opens the web page of a Telegram group that the learner has bought. */
export const navigateToTelegramdashboard = ({ uri }: { uri: string }) =>
  navigate(screens.DEEPLINK_WEB, { uri });

/** Closes the checkout and shows the page of the product that was bought. */
export function leadToProduct(app: AppStore): void {
  if (app.selectNavigationPrevScreen() === screens.COURSE_DETAILS) return void navigateBack();
  replace(screens.COURSE_DETAILS, { productSeo: app.selectCheckoutCourseData().courseSeoTitle });
}

/** Opens the page of one plan: the master plan, which includes all tiers, or a single tier. */
export const navigateToSubscriptionPlans = (selectedPlanName?: string, subscriptionId?: number) =>
  navigate(screens.SUBSCRIPTION_PLANS, { selectedPlanName, subscriptionId });

/**
 * Opens the checkout of a plan. After the purchase, the screens between the checkout and the dashboard are
 * closed.
 */
export function navigateToFastCheckout(plan: { courseId: number; priceId: number }): void {
  const paymentSessionTs = Date.now();
  navigate(screens.FAST_CHECKOUT, { ...plan, paymentSessionTs, navigateToDashboardAfterPurchase: true });
}

/** Opens a course, or the list of a plan's courses, tests or test series, on top of the current screen. */
export const pushCourseDetailsScreen = (product: RouteParams[typeof screens.COURSE_DETAILS]) =>
  push(screens.COURSE_DETAILS, { backName: "", courseId: 0, ...product });
