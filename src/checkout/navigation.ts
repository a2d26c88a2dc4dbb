import { navigatorScreens as screens } from "@/core/constants";
import { type NavigationParams, navigate, replace } from "@/navigation";

/** Routes that are opened again with another time show their page afresh. */
const now = () => ({ navigationId: Date.now() });

export const navigateToPaymentWebView = () => navigate(screens.PAYMENT_WEBVIEW);
export const navigateToAddressForm = (params?: NavigationParams) => navigate(screens.ADDRESS_FORM, params);
export const navigateToSignin = () => navigate(screens.SIGNIN, now());
export const replaceToSignin = () => replace(screens.SIGNIN, now());

/** The page of a group that was bought. */
export const navigateToTelegramdashboard = (page: { uri: string }) =>
  navigate(screens.DEEPLINK_WEB, { ...page, ...now() });
