import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { isCurrentIosAppVersionIsInReview } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";
import { exploreNavigation, navigateToSignin, navigateToSignup } from "../navigation";
import { chatOnWhatsapp } from "../shared/links";
import { getSignupSettings } from "../shared/signupSettings";
import { type ChooserData, constructData } from "./constructData";
import { useSocialSignIn } from "./social/useSocialSignIn";

/** Connects the chooser with the store: the ways in that the school offers, and what each does. */
export function useChooser() {
  const { sharedIsUserLoggedIn, doRestartAuthentication, ...state } = useStore(
    "selectSupportedSignupTypes",
    "selectAuthState",
    "selectAuthApiStatus",
    "selectAuthErrorMessage",
    "selectUserLoginType",
    "selectIsOnline",
    "selectIsGithubSignInInitiated",
    "selectSharedIsUserLoggedIn",
    "doRestartAuthentication",
  );
  const config = getCustomerConfig();
  const data: ChooserData = constructData({
    config,
    settings: getSignupSettings(),
    state,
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
