import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { CourseAccessType, AddressTypeConst as types } from "@/core/enums";

/**
 * Which addresses a product needs: a billing address if the school requires it, and a shipping address if the
 * product comes on a memory card.
 */
export function getAddressType(accessType = 0, addressConfig = 0): number {
  const billing = addressConfig ? types.BILLING : types.NONE;
  const shipping = accessType & CourseAccessType.SDCARD ? types.SHIPPING : types.NONE;
  return billing | shipping;
}

/**
 * Whether to ask for a company's tax number: outside a purchase always, and in a purchase if the product
 * allows it.
 */
export function isGstinAsked(product?: { isGstinRequired?: boolean }): boolean {
  const isInUse = isSwitchedOn(getCustomerConfig().enable_learner_kyc);
  return isInUse && (!product || Boolean(product.isGstinRequired));
}
