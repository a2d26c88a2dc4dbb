import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import type { useCheckoutAddresses } from "../addresses";
import type { OrderRequest } from "../models/paymentModels";
import { buy } from "../payment/buy";
import { payOnWebsite } from "../payment/paymentMethods";
import type { Checkout } from "../payment/useCheckout";
import { useCheckoutColours } from "../payment/useCheckoutColours";
import type { BuyerNeeds } from "./buyerChecks";
import type { BuyerForm } from "./useBuyerDetails";

const { IN_PROGRESS, IDLE } = fetchStatus;
const INDIA = JSON.stringify({ key: "IN", value: "India" });
const BILLING = 0;

/** An address with only a country and a state, which are enough to calculate the Indian tax. */
const toTaxAddress = (state: BuyerForm["buyer"]["gstState"]) => ({
  address_type: BILLING,
  country: INDIA,
  state: state ? JSON.stringify(state) : null,
});

interface PaymentParts {
  checkout: Checkout;
  form: BuyerForm;
  needs: BuyerNeeds;
  addressData: ReturnType<typeof useCheckoutAddresses>["addressData"];
  /**
   * Marks the missing fields (`isField`) or addresses (`isAddress`) and scrolls to them. Both flags are false if the
   * form is complete.
   */
  showMissing: (missing: { isField: boolean; isAddress: boolean }) => void;
}

/** Handles the pay button: validates the form and buys with its values. */
export function usePayment({ checkout, form, needs, addressData, showMissing }: PaymentParts) {
  const { t } = useTranslation("payment");
  const [showSnackbar] = useSnackbar();
  const colours = useCheckoutColours();
  const { app, actions } = checkout;

  const isComplete = () => {
    const isAddress =
      Boolean(addressData.billingAddressEnabled && !addressData.billingAddressText) ||
      Boolean(addressData.shippingAddressEnabled && !addressData.shippingAddressText);
    // The states to choose from are part of the country list. If the list is missing, it is fetched again.
    if (needs.isStateNeeded && !app.selectCountryList()) void app.doFetchCountryList();
    const isField = !form.areAllProper();
    showMissing({ isField, isAddress });
    return !isField && !isAddress;
  };
  const toOrder = (): OrderRequest & Required<Pick<OrderRequest, "buyer">> => {
    const { name, pan, dob, gstState } = form.buyer;
    const { courseId = 0, walletCreditsUsed, currentCoursePricing } = app.selectCheckoutCourseData();
    const identity = { pan: needs.isPanNeeded ? pan : undefined, dob: needs.isDobNeeded ? dob : undefined };
    return {
      courseId,
      priceId: currentCoursePricing?.selctedVariablePrice.priceId,
      buyer: { name, email: form.buyer.email.trim(), mobile: form.sentMobile || undefined, ...identity },
      address: addressData.isBillingAndShippingDisabled ? toTaxAddress(gstState) : app.selectAddresses(),
      couponCode: app.selectCouponData()?.couponCode,
      walletCredits: walletCreditsUsed,
    };
  };
  return {
    async pay() {
      if ([IN_PROGRESS, IDLE].some((status) => status === app.selectPaymentFetchStatus())) return;
      if (!isComplete()) return showSnackbar(t("pleaseEnterAllRequiredData"));
      await buy(app, { order: toOrder(), colours, cancel: actions.tryAgain });
    },
    payOnWebsite: (walletCredits: string) => payOnWebsite(app, walletCredits),
  };
}
