/*
 * Connects the reset-password route to its page. The hook's data, callbacks and helpers pass
 * through the navigation gate to the selected template, with ResetPasswordTemplate as the default.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ResetPasswordTemplate } from "./ResetPasswordTemplate";
import { type ResetPasswordProps, useResetPassword } from "./useResetPassword";

const ResetPassword = templateSelector("ResetPassword", { default: ResetPasswordTemplate });

const Gated = navigationGate(
  ({ data, callbacks, helpers }: ResetPasswordProps & { route: PageRoute<"resetPassword"> }) => (
    <ResetPassword data={data} callbacks={callbacks} helpers={helpers} />
  ),
);

export default function ResetPasswordScreen({ route }: { route: PageRoute<"resetPassword"> }) {
  // The hook takes no route parameter, because it reads the reset token and the user id from the
  // store.
  return <Gated route={route} {...useResetPassword()} />;
}
