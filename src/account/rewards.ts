import type { CustomerConfig } from "@/core/config";
import { paymentType } from "@/core/constants";
import { device } from "@/platform/device";

/**
 * Whether the app shows the pages for inviting friends and for the wallet. Invitations earn wallet credits, which can't
 * be used for purchases through an app store.
 */
export const isReferralCodeRequired = ({
  is_wallet_enabled,
  PAYMENT_TYPE,
}: Partial<CustomerConfig>): boolean =>
  Boolean(is_wallet_enabled) &&
  !device.isIos &&
  Number.parseInt(String(PAYMENT_TYPE), 10) !== paymentType.IN_APP_PAYMENT;
