import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ForgotPasswordTemplate } from "./ForgotPasswordTemplate";
import { type ForgotPasswordProps, useForgotPassword } from "./useForgotPassword";

const ForgotPassword = templateSelector("ForgotPassword", { default: ForgotPasswordTemplate });

const Gated = navigationGate(({ data, callbacks }: ForgotPasswordProps & { route: PageRoute }) => (
  <ForgotPassword data={data} callbacks={callbacks} />
));

export default function ForgotPasswordScreen({ route }: { route: PageRoute }) {
  return <Gated route={route} {...useForgotPassword(String(route.params?.email ?? ""))} />;
}
