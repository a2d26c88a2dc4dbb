/*
 * Checks the tax number and the buyer's details before asking the store to verify them, so an
 * incomplete request isn't sent. A problem comes back as an object with a message; a falsy result
 * means success.
 */
import { getCustomerConfig } from "@/core/config";
import type { AppStore } from "@/core/store";
import { t } from "@/i18n";
import { isValidGstin } from "../addresses/taxIdentifiers";
import { findBuyer } from "../payment/buyerRecord";
import type { Texts } from "./fields";

/**
 * Fetches the details of the company with this tax number. The request must contain the buyer's name and
 * contact details.
 */
export async function verifyGstin(app: AppStore, { gstin, name, mobile }: Texts, courseId: number) {
  if (!gstin) return { message: t("payment:enterKycDes") };
  if (!isValidGstin(gstin)) return { message: t("payment:invalidGstin") };
  const buyer = findBuyer();
  // The buyer record takes precedence over the learner's profile. Email and name are required, but
  // the mobile number is optional.
  const email = buyer.email || app.selectSharedUserEmail();
  const buyerName = buyer.name || app.selectSharedUserName();
  const buyerMobile = buyer.mobile || app.selectSharedUserMobileNum();
  if (!email || !buyerName) return { message: t("payment:userObjectMissing") };
  // Empty values are left out of the request instead of being sent blank: a `courseId` of 0 adds
  // no `course_id`. `address` carries what the form contains, separately from the buyer in `user`.
  const refusal = await app.doVerifyGstin({
    gstin,
    school_id: getCustomerConfig().SCHOOL_ID,
    user: { email, name: buyerName, ...(buyerMobile && { mobile: buyerMobile }) },
    address: { ...(name && { name }), ...(mobile && { mobile }) },
    ...(courseId && { course_id: courseId }),
  });
  return refusal && { message: refusal.message || t("payment:gstinVerificationFailed") };
}
