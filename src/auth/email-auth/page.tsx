/*
 * Turns a route into the props of the e-mail form: its name decides between signing up and signing
 * in, its optional code becomes the referral code, and the hook's result goes through the
 * navigation gate to the selected template.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { useStepAfterAuth } from "../shared/useStepAfterAuth";
import { EmailAuthTemplate } from "./EmailAuthTemplate";
import type { EmailAuthProps } from "./models";
import { useEmailAuth } from "./useEmailAuth";

const EmailAuth = templateSelector("EmailAuth", { default: EmailAuthTemplate });

type AuthRoute = PageRoute<"signinauth" | "signupauth">;

const Gated = navigationGate(({ data, callbacks, helpers }: EmailAuthProps & { route: AuthRoute }) => (
  <EmailAuth data={data} callbacks={callbacks} helpers={helpers} />
));

/** The page of two routes: signing in, and signing up. An invite adds its code to the sign-up route. */
export default function EmailAuthScreen({ route }: { route: AuthRoute }) {
  useStepAfterAuth();
  const isSignUpMode = route.name === navigatorScreens.SIGN_UP_AUTH;
  // `||` turns an empty code into undefined too, so the hook sees one kind of missing code.
  return <Gated route={route} {...useEmailAuth(isSignUpMode, route.params?.code || undefined)} />;
}
