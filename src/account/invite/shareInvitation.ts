import { getCustomerConfig } from "@/core/config";
import { t } from "@/i18n";
import { sharing } from "@/platform/share";
import { alert } from "@/ui-mobile/overlay";
import type { ReferralData } from "../models";

/** Offers an invitation with the learner's code to other apps. Without a code there is nothing to offer. */
export async function shareInvitation(referralCode: ReferralData["referralCode"] | undefined): Promise<void> {
  if (!referralCode) return;
  const { NAME: schoolName, WEB_URL } = getCustomerConfig();
  const signUpLink = `${WEB_URL}/learn/account/invite-signup?code=${referralCode}`;
  const message = t("invite:inviteEarnMessage", { schoolName, referralCode, signUpLink });
  if (!(await sharing.share(message, schoolName))) alert("", t("common:crashError"));
}
