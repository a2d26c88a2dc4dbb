import type { CustomerConfig } from "@/core/config";
import { paymentType } from "@/core/constants";
import { device } from "@/platform/device";

/** Rewards go to the wallet, which the phone store's own purchases can't use. */
export const isReferralCodeRequired = ({
  is_wallet_enabled,
  PAYMENT_TYPE,
}: Partial<CustomerConfig>): boolean =>
  Boolean(is_wallet_enabled) &&
  !device.isIos &&
  Number.parseInt(String(PAYMENT_TYPE), 10) !== paymentType.IN_APP_PAYMENT;
