import { fetchStatus } from "@/core/constants";
import { showToast } from "@/core/services";
import { useTranslation } from "@/i18n";
import { PaymentState } from "@/ui-mobile/enums";
import { alert, useSnackbar } from "@/ui-mobile/overlay";
import type { useCheckoutAddresses } from "../addresses";
import { isDenial } from "../bundles/payment/denial";
import { announcePurchase, soldWith } from "../bundles/payment/product";
import { leadToProduct, navigateToSignin } from "../navigation";
import { dueInstalment, money } from "../payment/prices";
import { type KnownBuyer, payOnWebsite, payOrder } from "../payment/roads";
import type { Checkout } from "../payment/useCheckout";
import { useCheckoutColours } from "../payment/useCheckoutColours";
import type { BuyerNeeds } from "./buyerChecks";
import type { BuyerForm } from "./useBuyerDetails";

const { IN_PROGRESS, IDLE } = fetchStatus;
const INDIA = JSON.stringify({ key: "IN", value: "India" });
const BILLING = 0;

/** Half a cent is no difference. */
const isDearer = (amount = 0, shown = 0) => amount - shown > 0.005;

/** India's tax asks for the state alone. */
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
  /** Brings into view what is still to be filled in, if anything is. */
  showMissing: (missing: { isField: boolean; isAddress: boolean }) => void;
}

/** The press that pays: tests what was typed, has an order made for the price shown, and pays it. */
export function usePayment({ checkout, form, needs, addressData, showMissing }: PaymentParts) {
  const { t } = useTranslation("payment");
  const [showSnackbar] = useSnackbar();
  const colours = useCheckoutColours();
  const { app, actions } = checkout;

  const isComplete = () => {
    const isAddress =
      Boolean(addressData.billingAddressEnabled && !addressData.billingAddressText) ||
      Boolean(addressData.shippingAddressEnabled && !addressData.shippingAddressText);
    // Without the list of states nobody can choose theirs.
    if (needs.isStateNeeded && !app.selectCountryList()) void app.doFetchCountryList();
    const isField = !form.areAllProper();
    showMissing({ isField, isAddress });
    return !isField && !isAddress;
  };
  const order = async (): Promise<KnownBuyer> => {
    const { name, pan, dob, gstState } = form.buyer;
    const email = form.buyer.email.trim();
    const mobile = form.sentMobile || undefined;
    const { courseId = 0, walletCreditsUsed, currentCoursePricing } = app.selectCheckoutCourseData();
    const identity = { pan: needs.isPanNeeded ? pan : undefined, dob: needs.isDobNeeded ? dob : undefined };
    await app.doFetchOrderSummary({
      courseId,
      priceId: currentCoursePricing?.selctedVariablePrice.priceId,
      buyer: { name, email, mobile, ...identity },
      address: addressData.isBillingAndShippingDisabled ? toTaxAddress(gstState) : app.selectAddresses(),
      couponCode: app.selectCouponData()?.couponCode,
      walletCredits: walletCreditsUsed,
    });
    return { name, email, mobile };
  };
  const payFor = (buyer: KnownBuyer, shown?: number) => {
    // The school has raised its price meanwhile, or taxes the address. Nobody pays more than they have seen.
    const amount = app.selectOrderSummaryData()?.checkoutPriceDetails.amountPayable;
    if (!isDearer(amount, shown)) return payOrder(app, buyer, colours);
    return alert(
      `${t("total").toUpperCase()} ${money(amount)}`,
      t("paymentCheck"),
      [
        { text: t("cancel"), style: "cancel", onPress: actions.tryAgain },
        { text: t("paySecurely"), onPress: () => void payOrder(app, buyer, colours) },
      ],
      { cancelable: false },
    );
  };
  /** The buyer has the product, through another device or another visit: nobody pays for it again unawares. */
  const askWhetherAgain = (payAgain: () => unknown) => {
    const isSignedIn = app.selectSharedIsUserLoggedIn();
    const leadToIt = () => {
      announcePurchase(app, soldWith(app.selectCurrentPaymentCourseId(), app.selectAllBundleCourseIds()));
      leadToProduct(app);
    };
    alert(
      t("alreadyPurchased"),
      t(isSignedIn ? "rebuyDescriptionForLoggedIn" : "rebuyDescription"),
      [
        { text: t("paySecurely"), style: "cancel", onPress: () => void payAgain() },
        isSignedIn
          ? { text: t("goToEnrollments"), onPress: leadToIt }
          : { text: t("signIn"), onPress: navigateToSignin },
      ],
      { cancelable: false },
    );
  };
  return {
    async pay() {
      if ([IN_PROGRESS, IDLE].some((status) => status === app.selectPaymentFetchStatus())) return;
      if (!isComplete()) return showSnackbar(t("pleaseEnterAllRequiredData"));
      const shown = app.selectCheckoutCourseData().amount;
      const buyer = await order();
      const { step, status } = app.selectCheckoutStep();
      const error = status === fetchStatus.FAILED && app.selectOrderSummaryError();
      // What costs nothing comes with the order, also when its answer is lost.
      if (error && !shown && !isDenial(error)) {
        const hasIt = await app.doLookForPurchase(app.selectCurrentPaymentCourseId());
        if (!hasIt) showToast(error.errorMessage ?? t("tryAgain"));
        return;
      }
      if (step !== PaymentState.ORDER_FETCH || status !== fetchStatus.SUCCESS) return;
      const isHeld = app.selectOrderSummaryData()?.isActiveRebuy;
      if (isHeld && !dueInstalment(app.selectCheckoutCourseData()))
        return askWhetherAgain(() => payFor(buyer, shown));
      await payFor(buyer, shown);
    },
    payOnWebsite: (walletCredits: string) => payOnWebsite(app, walletCredits),
  };
}
