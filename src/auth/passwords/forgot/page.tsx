/*
 * Connects the forgot-password route to its page. The e-mail parameter goes into the hook, and the
 * hook's data and callbacks pass through the navigation gate to the selected template, with
 * ForgotPasswordTemplate as the default.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ForgotPasswordTemplate } from "./ForgotPasswordTemplate";
import { type ForgotPasswordProps, useForgotPassword } from "./useForgotPassword";

const ForgotPassword = templateSelector("ForgotPassword", { default: ForgotPasswordTemplate });

const Gated = navigationGate(
  ({ data, callbacks }: ForgotPasswordProps & { route: PageRoute<"forgotPassword"> }) => (
    <ForgotPassword data={data} callbacks={callbacks} />
  ),
);

export default function ForgotPasswordScreen({ route }: { route: PageRoute<"forgotPassword"> }) {
  // A missing parameter becomes an empty text, so the hook gets a string in every case.
  return <Gated route={route} {...useForgotPassword(String(route.params?.email ?? ""))} />;
}
