/*
 * Collects what the sign-in screen needs at each render. The store's state, the school's
 * configuration and the signup settings go through constructData and become data; callbacks
 * combine the social logins with navigation, the retry and the WhatsApp chat. When an action
 * changes the selected state, the hook runs again and data is built anew.
 */
import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { isCurrentIosAppVersionIsInReview } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";
import { userLoginType } from "../constants";
import { exploreNavigation, navigateToSignin, navigateToSignup } from "../navigation";
import { chatOnWhatsapp } from "../shared/links";
import { getSignupSettings } from "../shared/signupSettings";
import { type ChooserData, constructData } from "./constructData";
import { useSocialSignIn } from "./social/useSocialSignIn";

/** Connects the first sign-in screen with the store: the ways to sign in that the school offers, and their actions. */
export function useChooser() {
  // The rest stays in state under the names that ChooserState expects; attemptedLoginType is taken
  // out because it is called userLoginType there.
  const { sharedIsUserLoggedIn, doRestartAuthentication, attemptedLoginType, ...state } = useStore(
    "selectSupportedSignupTypes",
    "selectAuthState",
    "selectAuthApiStatus",
    "selectAuthErrorMessage",
    "selectAttemptedLoginType",
    "selectIsOnline",
    "selectIsGithubSignInInitiated",
    "selectSharedIsUserLoggedIn",
    "selectIsAuthTokenExpired",
    "doRestartAuthentication",
  );
  const config = getCustomerConfig();
  // Until a way to sign in has been attempted, INVALID fills its place, because ChooserState
  // requires a number.
  const data: ChooserData = constructData({
    config,
    settings: getSignupSettings(),
    state: { ...state, userLoginType: attemptedLoginType ?? userLoginType.INVALID },
    isMandatorySignIn: getNavigationConfigs(sharedIsUserLoggedIn).isUserLoggedInWithMandatory,
  });
  const callbacks = {
    ...useSocialSignIn(),
    navigateToSignIn: navigateToSignin,
    navigateToSignUp: navigateToSignup,
    retryOnError: doRestartAuthentication,
    skipAuth: exploreNavigation,
    whatsappLogin: () => void chatOnWhatsapp(config.WHATSAPP_NUMBER ?? ""),
    isCurrentIosAppVersionIsInReview,
  };
  return { data, callbacks };
}
export type ChooserProps = ReturnType<typeof useChooser>;
