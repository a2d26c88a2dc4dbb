/*
 * Two hooks give the settings and the checkout the same pair of objects: the address data to show
 * and the callbacks that act on it. Both take the stored addresses from `useHeldAddresses` and let
 * `constructAddressData` turn them into display values. In the settings, the address type and
 * configuration are fixed, while in the checkout they come from the product. The callbacks pass
 * the same address type on to the form, so that the form and the screen behind it agree.
 */
import { AddressConfiguration as needs, ServerAddressType, AddressTypeConst as types } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import type { Place } from "../models/addresses";
import { navigateToAddressForm } from "../navigation";
import { getAddressType, isGstinAsked } from "./needs";
import { submitGstAddress } from "./submitGstAddress";
import { constructAddressData } from "./summary";

interface Form {
  addressType: number;
  addressConfig?: number;
  /** The product that is being bought. Missing if the form is opened from the settings. */
  courseId?: number;
}

const openForm = (flag: number, form: Form) =>
  navigateToAddressForm({
    ...form,
    flag,
    billingAndShipping: form.addressType === types.SHIPPING_AND_BILLING,
  });

const waysToForm = (form: Form) => ({
  onBillingAddressChange: () => openForm(ServerAddressType.SERVER_BILLING, form),
  onShippingAddressChange: () => openForm(ServerAddressType.SERVER_SHIPPING, form),
});

function useHeldAddresses() {
  const app = useAppStore();
  const { addressesBundle, sharedIsUserLoggedIn } = useStore(
    "selectAddressesBundle",
    "selectSharedIsUserLoggedIn",
  );
  const { addresses, fetchStatus: status, lastFetchTime } = addressesBundle;
  // A signed-in learner's addresses count as known once `lastFetchTime` is no longer 0. Visitors
  // count as known at once, because no address request runs for them and the time would stay 0.
  return {
    held: { addresses, status, areKnown: Boolean(lastFetchTime) || !sharedIsUserLoggedIn },
    fetchAgain: () => void app.doFetchAddresses(),
  };
}

/** The learner's billing and shipping addresses, for the settings screen. */
export function useLearnerAddresses() {
  const { held, fetchAgain } = useHeldAddresses();
  const addressType = types.SHIPPING_AND_BILLING;
  const showsGstin = isGstinAsked();
  // `BOTH` makes `constructAddressData` enable the billing and the shipping address. With `FULL`,
  // which the form gets, it would enable billing alone.
  return {
    addressData: constructAddressData({
      ...{ ...held, addressType, showsGstin },
      addressConfig: needs.BOTH,
    }),
    addressCallbacks: { ...waysToForm({ addressType, addressConfig: needs.FULL }), fetchAgain },
  };
}

/** The buyer's addresses that the purchase of this product needs. */
export function useCheckoutAddresses(courseId: number) {
  const app = useAppStore();
  const { held, fetchAgain } = useHeldAddresses();
  const { checkoutCourseData: course, doUpdatePaymentState } = useStore(
    "selectCheckoutCourseData",
    "doUpdatePaymentState",
  );
  const { courseAcessType, addressConfig } = course;
  const addressType = getAddressType(courseAcessType, addressConfig);
  // Resolves to the refusal if saving fails, and to undefined if it succeeds or if the order
  // doesn't have the GST configuration.
  const submit = (state: Place) => submitGstAddress(app, state);
  return {
    addressData: constructAddressData({
      ...{ ...held, addressType, addressConfig },
      showsGstin: isGstinAsked(course),
    }),
    addressCallbacks: {
      ...waysToForm({ addressType, addressConfig, courseId }),
      fetchAgain,
      onSelectState: submit,
      submitGstAddress: submit,
      doUpdatePaymentState,
    },
  };
}
