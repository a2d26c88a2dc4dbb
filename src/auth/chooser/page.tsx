import { navigationGate, type PageRoute } from "@/navigation";
import { GithubWindow } from "@/platform/sign-in-kits";
import { templateSelector } from "@/ui-mobile/templates";
import { useStepAfterAuth } from "../shared/useStepAfterAuth";
import { AuthScreen1 } from "./AuthScreen1";
import { type ChooserProps, useChooser } from "./useChooser";

const AuthScreen = templateSelector("AuthScreen", { default: AuthScreen1 });

const Gated = navigationGate(({ data, callbacks }: ChooserProps & { route: PageRoute<"signin"> }) => (
  <>
    <AuthScreen data={data} callbacks={callbacks} />
    <GithubWindow />
  </>
));

/** The first sign-in screen, on which the learner chooses how to sign in, for example by e-mail or with Google. */
export default function Authentication({ route }: { route: PageRoute<"signin"> }) {
  useStepAfterAuth();
  return <Gated route={route} {...useChooser()} />;
}
