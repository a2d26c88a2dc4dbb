/*
 * Puts the school's name, the referral code and a sign-up link that carries the code into a
 * translated message, then offers it for sharing. If sharing reports failure, an alert appears.
 */
import { getCustomerConfig } from "@/core/config";
import { t } from "@/i18n";
import { sharing } from "@/platform/share";
import { alert } from "@/ui-mobile/overlay";

export async function shareInvitation(referralCode: string | number): Promise<void> {
  const { NAME: schoolName, WEB_URL } = getCustomerConfig();
  const signUpLink = `${WEB_URL}/learn/account/invite-signup?code=${referralCode}`;
  const message = t("invite:inviteEarnMessage", { schoolName, referralCode, signUpLink });
  if (!(await sharing.share(message, schoolName))) alert("", t("common:crashError"));
}
