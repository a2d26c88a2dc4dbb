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
 * Whether the address form has a field for a company's tax number (GSTIN). If the school uses these numbers, the form
 * in the settings always has this field, and the form in the checkout has it if the product requires the number.
 */
export function isGstinAsked(product?: { isGstinRequired?: boolean }): boolean {
  const isInUse = isSwitchedOn(getCustomerConfig().enable_learner_kyc);
  return isInUse && (!product || Boolean(product.isGstinRequired));
}
