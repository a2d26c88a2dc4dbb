import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { currencyCodes, paymentType, taxType } from "@/core/constants";
import { AddressConfiguration, PaymentGatewayId } from "@/core/enums";
import { device } from "@/platform/device";
import { reactNativeWebPaymentGateways } from "../constants";
import type { CheckoutCourse } from "../models/paymentModels";

const hasWallet = (): boolean => isSwitchedOn(getCustomerConfig().is_wallet_enabled);

/** Wallet credits can't be used for in-app purchases. */
export const isWalletRequired = (): boolean =>
  !device.isIos && Number(getCustomerConfig().PAYMENT_TYPE) !== paymentType.IN_APP_PAYMENT && hasWallet();

/**
 * `isWalletEnabled` shows the field for wallet credits. `isWalletAvailable` shows the message that credits
 * can't be used for this purchase. A learner without credits sees neither.
 */
export function walletUse(creditsAvailable?: number) {
  if (creditsAvailable === 0) return { isWalletEnabled: false, isWalletAvailable: false };
  const isUsable = isWalletRequired();
  return { isWalletEnabled: isUsable, isWalletAvailable: !isUsable && hasWallet() };
}

/**
 * Whether the buyer has to choose the state in which they live, because Indian tax depends on it. A full
 * billing address or a shipping address already contains this state.
 */
export function isStateNeeded({ addressConfig }: CheckoutCourse): boolean {
  const { CURRENCY, tax } = getCustomerConfig();
  const isTaxed = Number(CURRENCY) === currencyCodes.CURRENCY_INR && Number(tax ?? 1) !== taxType.NO_TAX;
  const known: (number | undefined)[] = [AddressConfiguration.FULL, AddressConfiguration.ONLY_SHIPPING];
  return isTaxed && !known.includes(addressConfig);
}

/** Whether the app can't sell the product itself, so that the purchase continues on the school's website. */
export function isSoldOnWebsite(course: CheckoutCourse): boolean {
  const { gatewayId = 0, enableCheckoutTermsAndConditions, enablePanVerification } = course;
  const isCashfree = gatewayId === PaymentGatewayId.CASHFREE_PAYMENTS_PAYMENT_GATEWAY;
  return Boolean(
    enableCheckoutTermsAndConditions ||
      enablePanVerification ||
      (isCashfree && isSwitchedOn(getCustomerConfig().IS_PELLUMO_APP)) ||
      reactNativeWebPaymentGateways.includes(gatewayId),
  );
}

export function supportDetails() {
  const { support_mobile, support_email, refund_policy, ...build } = getCustomerConfig();
  return {
    mobileNumber: support_mobile || build.SUPPORT_MOBILE || "",
    email: support_email || build.SUPPORT_EMAIL || "",
    refundPolicy: refund_policy || build.REFUND_POLICY || "",
  };
}
