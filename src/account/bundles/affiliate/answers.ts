import { isRecord } from "@/core/utils";

/** Bank account to which the learner's commissions are paid. */
export interface BankDetails {
  ifsc: string;
  panNumber: string;
  accountName: string;
  accountNumber: string | number;
  upiId?: string;
}

export interface AffiliateUserInfo {
  /** One of `affiliateUserState`. */
  affiliateStatus: string;
  totalCommissionEarned: number;
  totalCommissionReceived: number;
  bankDetails: BankDetails;
  affiliateType: string;
  affiliateUniCouponCode: string;
  isInstantPayoutEnabled: boolean;
  isBillingAddressAdded: boolean;
  isBankDetailsAdded: boolean;
}

export interface AffiliateAnswer {
  affiliate_status: string;
  total_commission_earned: number;
  commission_received: number;
  bank_details?: Record<string, string | undefined> | null;
  affiliate_type: string;
  affiliate_coupon_code: string;
  is_instant_payout_enabled: boolean;
  is_billing_address_added: boolean;
  is_bank_details_added: boolean;
}

export const nobody: AffiliateUserInfo = {
  affiliateStatus: "non_affiliate",
  totalCommissionEarned: 0,
  totalCommissionReceived: 0,
  bankDetails: { ifsc: "", panNumber: "", accountName: "", accountNumber: 0 },
  affiliateType: "",
  affiliateUniCouponCode: "",
  isInstantPayoutEnabled: false,
  isBillingAddressAdded: false,
  isBankDetailsAdded: false,
};

const standing = (answer: AffiliateAnswer) => ({
  affiliateStatus: answer.affiliate_status,
  totalCommissionEarned: answer.total_commission_earned,
  totalCommissionReceived: answer.commission_received,
});

const account = ({ bank_details: details, ...answer }: AffiliateAnswer) => ({
  bankDetails: {
    ifsc: details?.ifsc || "",
    panNumber: details?.pan_number || "",
    accountName: details?.account_name || "",
    accountNumber: details?.account_number || "",
    upiId: details?.upi_id || "",
  },
  affiliateType: answer.affiliate_type,
  affiliateUniCouponCode: answer.affiliate_coupon_code,
});

/**
 * Converts the responses to the three requests of the affiliate pages. Each result is merged into the stored data,
 * because only the response to `fetch` contains all fields.
 */
export const readings = {
  fetch: (answer: AffiliateAnswer) => ({
    ...standing(answer),
    ...account(answer),
    isInstantPayoutEnabled: answer.is_instant_payout_enabled,
    isBillingAddressAdded: answer.is_billing_address_added,
    isBankDetailsAdded: answer.is_bank_details_added,
  }),
  update: (answer: AffiliateAnswer) => ({ ...standing(answer), ...(answer.bank_details && account(answer)) }),
  join: (answer: AffiliateAnswer) => ({ ...standing(answer), ...account(answer) }),
} satisfies Record<string, (answer: AffiliateAnswer) => Partial<AffiliateUserInfo>>;

/** Throws if the response is not an object, so that the request counts as failed. */
export function readAs(reading: keyof typeof readings, answer: AffiliateAnswer): Partial<AffiliateUserInfo> {
  if (!isRecord(answer)) throw new Error("The answer is no affiliate");
  return readings[reading](answer);
}
