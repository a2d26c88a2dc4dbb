import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { CourseAccessType, AddressTypeConst as types } from "@/core/enums";

/** Which addresses a product needs: billing where the school asks for it, shipping for what comes on a memory card. */
export function getAddressType(accessType = 0, addressConfig = 0): number {
  const billing = addressConfig ? types.BILLING : types.NONE;
  const shipping = accessType & CourseAccessType.SDCARD ? types.SHIPPING : types.NONE;
  return billing | shipping;
}

/** Companies may give their tax number: for a product that takes it, and outside a purchase always. */
export function isGstinAsked(product?: { isGstinRequired?: boolean }): boolean {
  const isInUse = isSwitchedOn(getCustomerConfig().enable_learner_kyc);
  return isInUse && (!product || Boolean(product.isGstinRequired));
}
