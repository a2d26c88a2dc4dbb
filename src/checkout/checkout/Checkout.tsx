import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { AddressConfiguration as needs } from "@/core/enums";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Divider, Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { AddressNavigator, useCheckoutAddresses } from "../addresses";
import { CheckoutPreview } from "../parts/CheckoutPreview";
import { LearnerActions } from "../parts/LearnerActions";
import { Outcome } from "../parts/Outcome";
import { PaymentButton } from "../parts/PaymentButton";
import { PriceList } from "../parts/PriceList";
import { Reductions } from "../parts/Reductions";
import { orderAgain } from "../payment/orderAgain";
import { payOnWebsite, payOrder } from "../payment/paymentMethods";
import { money, pricesOf, unlessFree } from "../payment/prices";
import { type Checkout as Purchase, useCheckout } from "../payment/useCheckout";
import { useCheckoutColours } from "../payment/useCheckoutColours";

/**
 * Billing and shipping are judged separately. With `needs.BOTH`, a billing address and no shipping
 * address, the first half is false and the second is true, so an address is missing. A config that
 * is in neither list, such as undefined, demands no address.
 */
function isAddressMissing(addressConfig: number | undefined, hasBilling: boolean, hasShipping: boolean) {
  const billing: (number | undefined)[] = [needs.GST, needs.FULL, needs.BOTH];
  const shipping: (number | undefined)[] = [needs.ONLY_SHIPPING, needs.BOTH];
  return (
    (billing.includes(addressConfig) && !hasBilling) || (shipping.includes(addressConfig) && !hasShipping)
  );
}

/**
 * Returns the pay function and whether a missing address blocks it. `pay` doesn't check
 * `isBlocked` itself, so its callers must: the effect does so directly, and the button through
 * `shouldAllowPayment`.
 */
function usePay(purchase: Purchase) {
  const { addresses, sharedUserName, sharedUserEmail, sharedUserMobileNum } = useStore(
    "selectAddresses",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectSharedUserMobileNum",
  );
  const colours = useCheckoutColours();
  const { app, orderSummaryData, checkoutCourseData, purchaseStage, paymentFetchStatus } = purchase;
  // The order's address config wins over the course's. The addresses come from the store, so a
  // render after the missing address was saved clears the block, and the effect below can then
  // start the payment.
  const isBlocked = isAddressMissing(
    (orderSummaryData ?? checkoutCourseData).addressConfig,
    Boolean(addresses.billing),
    Boolean(addresses.shipping),
  );
  const buyer = { name: sharedUserName, email: sharedUserEmail, mobile: sharedUserMobileNum };
  const isOrdered = purchaseStage === "ordered";
  // A ref keeps its value between renders and doesn't cause one. Since `pay` sets it, a payment
  // started with the button also rules out the automatic start.
  const hasStarted = useRef(false);
  const pay = async () => {
    // If the app has no order, the purchase continues on the school's website, where the order is created.
    if (!orderSummaryData) return payOnWebsite(app, checkoutCourseData.walletCreditsUsed ?? undefined);
    // Returns before `hasStarted` is set, so an automatic start that meets a running request is
    // tried again after a later render.
    if (paymentFetchStatus === fetchStatus.IN_PROGRESS) return;
    hasStarted.current = true;
    // An order can't be paid after its payment page was closed, so a new order is created.
    if (!isOrdered) await orderAgain(app);
    // This must wait for `orderAgain`. It gets `app` instead of `orderSummaryData`, because the
    // latter was captured at render time and would still be the old order.
    await payOrder(app, buyer, colours);
  };
  // The payment starts automatically when there is an order and no address is missing, but only once.
  useEffect(() => {
    // The effect has no dependency list and runs after each render. `pay` sets `hasStarted` before
    // its first `await`, so the next run already sees it and doesn't pay twice.
    if (isOrdered && !isBlocked && !hasStarted.current) void pay();
  });
  return { pay, isBlocked };
}

/** Adds what `pricesOf` lacks: the tier discount, and the currency symbol of the wallet credits. */
function orderPrices({ checkoutCourseData: course, orderSummaryData }: Purchase) {
  // The spread comes first so that the two fields after it win over fields of the same name. The
  // tier discount exists only in the order and is undefined until there is one.
  return {
    ...pricesOf(course),
    tierDiscount: unlessFree(orderSummaryData?.checkoutPriceDetails.tierDiscount),
    currentWalletCreditsUsed: unlessFree(course.walletCreditsUsed),
  };
}

function Form({ purchase }: { purchase: Purchase }) {
  const { t } = useTranslation("payment");
  const [, setCredits] = useState("");
  // Holds the whole pair of value and setter, which `Reductions` receives as one prop.
  const couponCode = useState("");
  const { checkoutCourseData: course, overallValidity } = purchase;
  const { addressData, addressCallbacks } = useCheckoutAddresses(course.courseId ?? 0);
  const { pay, isBlocked } = usePay(purchase);
  // Becomes true when the learner presses the button while an address is missing. Until then, the
  // address section isn't asked to show errors.
  const [isRefused, setRefused] = useState(false);
  return (
    <KeyboardFrame>
      <PageScroll
        column="form"
        style={styles.fill}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
      >
        <CheckoutPreview
          title={course.courseTitle ?? ""}
          courseType={course.courseType}
          image={course.courseImage}
          overallValidity={overallValidity}
        />
        <Text category="c1" appearance="hint">
          {`${t("common:Note")}: ${t("common:mandatoryFieldsNote")}`}
        </Text>
        <Reductions checkout={purchase} couponCode={couponCode} isBusy={false} onCredits={setCredits} />
        <Divider variant="full-bleed" />
        <AddressNavigator
          addressData={addressData}
          addressCallbacks={addressCallbacks}
          showErrorForAddress={isRefused}
        />
        <PriceList data={orderPrices(purchase)} />
      </PageScroll>
      <PaymentButton
        amountPayable={money(course.amount)}
        isPaymentLoading={false}
        shouldAllowPayment={!isBlocked}
        paymentBlockMessage={t("addressRequired")}
        onBlocked={() => setRefused(true)}
        onPaymentStart={pay}
      />
      <Outcome checkout={purchase} hasSupport />
    </KeyboardFrame>
  );
}

const Waiting = ({ text }: { text: string }) => (
  <Layout level="4" style={styles.waiting}>
    <Loading size="tiny" status="primary" />
    <Text category="p2">{text}</Text>
  </Layout>
);

/**
 * Returns null when the form should be shown. It must not return false instead: the caller uses
 * `??`, which would keep false and leave the screen empty.
 */
function useStandIn({ checkoutCourseData, purchaseStage: stage, orderSummaryError }: Purchase): ReactNode {
  const { t } = useTranslation("payment");
  // Checked before the title, because otherwise a refused order without course details would show
  // the spinner forever.
  if (stage === "orderRefused")
    return (
      <ErrorComponent errorHead={orderSummaryError?.errorHead} errorBody={orderSummaryError?.errorMessage} />
    );
  // Hides the form even if the course is loaded, so the learner can't press the payment button
  // during the verification.
  if (stage === "confirming") return <Waiting text={t("verifyingPayment")} />;
  // A paid purchase needs no title to get past the spinner, because `Outcome` is rendered inside
  // the form.
  return checkoutCourseData.courseTitle || stage === "paid" ? null : (
    <Waiting text={t("gettingOrderDetails")} />
  );
}

/** Pays an order that already exists, with the name and contact details from the learner's profile. */
export function Checkout() {
  const { t } = useTranslation("payment");
  const purchase = useCheckout(false);
  const standIn = useStandIn(purchase);
  const { goBack } = purchase.actions;
  // The back key and the arrow in the top bar both call `goBack`, so they leave the purchase in
  // the same way. Returning true follows React Native's convention for a back press that has been
  // handled.
  useBackKey(() => {
    goBack();
    return true;
  });
  return (
    <Layout level="4" style={styles.fill}>
      <TopNavBar
        title={t("checkout")}
        alignment="center"
        navigationAction={goBack}
        accessoryRight={<LearnerActions checkout={purchase} />}
      />
      <View style={styles.fill}>{standIn ?? <Form purchase={purchase} />}</View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { padding: 16, paddingBottom: 32, gap: 16 },
  waiting: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8 },
});
