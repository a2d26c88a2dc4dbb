/*
 * Builds the checkout page around a single `checkout` object from `useCheckout`, which the
 * navigation bar, the form, the error and the outcome all share. `Form` derives from the product
 * which details the buyer has to give, and holds the typed values above `CheckoutForm`, so that
 * they outlast an error. Depending on the stage and the fetch status, it shows the form, a loading
 * cover over it, or `Failure` in place of both.
 */
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { getDefaultCountry, useCheckoutAddresses } from "../addresses";
import { LearnerActions } from "../parts/LearnerActions";
import { Outcome } from "../parts/Outcome";
import { isStateNeeded } from "../payment/school";
import { type Checkout, useCheckout } from "../payment/useCheckout";
import { needsMobile } from "./buyerChecks";
import { CheckoutForm } from "./CheckoutForm";
import { useBuyerDetails } from "./useBuyerDetails";

const { IDLE, SUCCESS } = fetchStatus;

/**
 * Two stages are failures whatever the fetch status is. Otherwise a missing price only counts once
 * the request has succeeded, so nothing fails while it is loading. The "paid" stage is exempt,
 * which keeps `Outcome` on the screen after a purchase.
 */
function hasFailed({ purchaseStage: stage, paymentFetchStatus, checkoutCourseData }: Checkout): boolean {
  if (stage === "unpriced" || stage === "orderRefused") return true;
  // A missing price is an error, not a price of 0.
  const isPriced = checkoutCourseData.courseId && checkoutCourseData.amount !== undefined;
  return paymentFetchStatus === SUCCESS && !isPriced && stage !== "paid";
}

/** The states of India, from which buyers choose theirs. Indian tax depends on the buyer's state. */
function useStates() {
  const { countryList } = useStore("selectCountryList");
  // Empty until the country list has loaded; `divisions` can also be null. An entry `KA:
  // "Karnataka"` becomes an item with the key "KA" and "Karnataka" as both value and label.
  const divisions = countryList?.IN?.divisions ?? {};
  return Object.entries(divisions).map(([key, value]) => ({ key, value, label: value }));
}

function Form({ checkout }: { checkout: Checkout }) {
  const { checkoutCourseData: course } = checkout;
  const addresses = useCheckoutAddresses(course.courseId ?? 0);
  const states = useStates();
  const firstCountry = getDefaultCountry();
  // The same object decides which details are validated and which are sent with the order, so the
  // two can't disagree.
  const needs = {
    isMobileNeeded: needsMobile(course.gatewayId),
    isStateNeeded: isStateNeeded(course) && Boolean(addresses.addressData.onlyGstAddressEnabled),
    isPanNeeded: Boolean(course.isPanRequired),
    isDobNeeded: Boolean(course.isDobRequired),
  };
  const form = useBuyerDetails(needs, firstCountry);
  const couponCode = useState("");
  const [isShown, setShown] = useState(false);
  const isPriced = Boolean(course.courseTitle);
  // `isShown` is never set back. If the title disappears during a reload, `isPriced` turns false,
  // but the form stays under the loading cover.
  useEffect(() => {
    if (isPriced) setShown(true);
  }, [isPriced]);
  const isWaiting = checkout.paymentFetchStatus === IDLE || !isPriced;
  // This return has to stay below all hooks, since React needs them in the same order on each
  // render.
  if (hasFailed(checkout)) return <Failure checkout={checkout} />;
  // The form stays mounted while a new price loads, so that it keeps the typed text and the scroll offset.
  return (
    <View style={styles.fill}>
      {(isPriced || isShown) && (
        <CheckoutForm {...{ checkout, form, couponCode, needs, firstCountry, states, addresses }} />
      )}
      {isWaiting && (
        <Layout level="4" style={styles.cover}>
          <Loading size="tiny" status="primary" />
        </Layout>
      )}
      <Outcome checkout={checkout} />
    </View>
  );
}

function Failure({ checkout }: { checkout: Checkout }) {
  const { checkoutCourseData, app, orderSummaryError, actions } = checkout;
  // The product id can come from the store if the price request brought none. Without either id
  // there is no product to retry, so the button leaves the checkout.
  const isKnown = checkoutCourseData.courseId || app.selectCurrentPaymentCourseId();
  return (
    <ErrorComponent
      errorHead={orderSummaryError?.errorHead}
      errorBody={orderSummaryError?.errorMessage}
      refresh={isKnown ? actions.tryAgain : actions.leave}
    />
  );
}

function Frame({ checkout, children }: { checkout: Checkout; children: ReactNode }) {
  const { t } = useTranslation("payment");
  return (
    <Layout level="4" style={styles.fill}>
      <TopNavBar
        title={t("checkout")}
        alignment="center"
        navigationAction={checkout.actions.leave}
        accessoryRight={checkout.sharedIsUserLoggedIn ? <LearnerActions checkout={checkout} /> : undefined}
      />
      {children}
    </Layout>
  );
}

/** Creates an order and pays it, unlike `Checkout`, which pays an existing order. */
export function FastCheckout({ isFromPlans }: { isFromPlans: boolean }) {
  const checkout = useCheckout(isFromPlans);
  // The back key does the same as the button in the navigation bar. Returning true marks the press
  // as handled, as in React Native's `BackHandler`.
  useBackKey(() => {
    checkout.actions.leave();
    return true;
  });
  // The key remounts `Form` when the user changes, for example after signing in. `useBuyerDetails`
  // reads the profile into its state only on mount, so without the key the fields would keep the
  // previous user's values.
  return (
    <Frame checkout={checkout}>
      <Form key={checkout.sharedUserId} checkout={checkout} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: "stretch", justifyContent: "center" },
});
