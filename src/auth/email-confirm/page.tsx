/*
 * Extracts a confirmation link from the route's parameters, hands it to the hook, and passes the
 * hook's data and callbacks through the navigation gate to the selected template.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { EmailConfirmTemplate } from "./EmailConfirmTemplate";
import { type ConfirmationLink, type EmailConfirmProps, useEmailConfirmation } from "./useEmailConfirmation";

const EmailConfirm = templateSelector("EmailConfirm", { default: EmailConfirmTemplate });

const Gated = navigationGate(
  ({ data, callbacks }: EmailConfirmProps & { route: PageRoute<"emailConfirm"> }) => (
    <EmailConfirm data={data} callbacks={callbacks} />
  ),
);

function linkIn(params: PageRoute<"emailConfirm">["params"] = {}): ConfirmationLink | undefined {
  const { emailVerificationToken, origDeeplinkUri, navigationId } = params;
  // With only one of the two texts, the screen opens as if there were no link, so nothing is
  // requested automatically.
  if (typeof emailVerificationToken !== "string" || typeof origDeeplinkUri !== "string") return undefined;
  // Without a navigation id, the URL itself identifies the opening, so opening it twice in a row
  // counts as one.
  return {
    emailVerificationToken,
    emailVerificationLink: origDeeplinkUri,
    emailVerificationNavigationId: navigationId ?? origDeeplinkUri,
  };
}

/**
 * Shown until the learner has confirmed their e-mail address by the link in a mail. This link also opens this screen.
 */
export default function EmailConfirmationScreen({ route }: { route: PageRoute<"emailConfirm"> }) {
  return <Gated route={route} {...useEmailConfirmation(linkIn(route.params))} />;
}
