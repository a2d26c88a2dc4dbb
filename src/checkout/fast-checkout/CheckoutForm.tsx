/*
 * Lays out the checkout as a scrolling form with a fixed pay button below it. `CheckoutForm` gets
 * the purchase, the buyer's form and the addresses from its parent, and keeps only what belongs to
 * the screen itself: the credits, the missing-address mark and the scroll position. A press on the
 * button goes to `usePayment`, which validates and reports the gaps through `showMissing`, so that
 * the form can scroll to them. For a product sold on the website, the buyer's fields and the
 * addresses are left out, and the press goes to `payOnWebsite` without that validation.
 */
import { useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { AddressNavigator, type useCheckoutAddresses } from "../addresses";
import { CheckoutPreview } from "../parts/CheckoutPreview";
import type { CouponFieldProps } from "../parts/CouponField";
import { PaymentButton } from "../parts/PaymentButton";
import { PriceList } from "../parts/PriceList";
import { Reductions } from "../parts/Reductions";
import { dueInstalment, money, pricesOf } from "../payment/prices";
import { isSoldOnWebsite } from "../payment/school";
import type { Checkout } from "../payment/useCheckout";
import { BuyerDetails } from "./BuyerDetails";
import type { BuyerNeeds } from "./buyerChecks";
import { chosenPlan, PlanCard, PlanList, sellsSubscriptions } from "./Plans";
import type { BuyerForm } from "./useBuyerDetails";
import { usePayment } from "./usePayment";

export interface CheckoutFormProps {
  checkout: Checkout;
  form: BuyerForm;
  /**
   * The state pair lives in the parent, so a typed code survives when an error replaces this form
   * for a while.
   */
  couponCode: CouponFieldProps["code"];
  needs: BuyerNeeds;
  firstCountry: string;
  states: readonly { key: string; value: string; label: string }[];
  addresses: ReturnType<typeof useCheckoutAddresses>;
}

function Product({ checkout, isBusy }: Pick<CheckoutFormProps, "checkout"> & { isBusy: boolean }) {
  const { t } = useTranslation("payment");
  const [isListOpen, setListOpen] = useState(false);
  const { checkoutCourseData: course, overallValidity } = checkout;
  // Undefined if no listed plan has the chosen price id. The instalment heading is left out then,
  // and also for a plan without instalments. With an `InstallmentCount` of 6 and no due
  // instalment, it counts 1 of 6.
  const plan = chosenPlan(checkout);
  const isSubscription = sellsSubscriptions();
  return (
    <>
      {plan?.InstallmentCount ? (
        <Text category="h6" role="heading">
          {t("instalmentPaymentCountText", {
            currentInstalmentCount: dueInstalment(course) ?? 1,
            totlaInstalmentCount: plan.InstallmentCount,
          })}
        </Text>
      ) : null}
      <CheckoutPreview
        title={course.courseTitle ?? ""}
        courseType={course.courseType}
        image={course.courseImage}
        overallValidity={overallValidity}
        showValidityChange={isSubscription && Boolean(course.currentCoursePricing?.variablePrices.length)}
        onValidityChangeClick={() => !isBusy && setListOpen(true)}
      />
      {isSubscription ? (
        <PlanList checkout={checkout} isOpen={isListOpen} onClose={() => setListOpen(false)} />
      ) : (
        <PlanCard checkout={checkout} isBusy={isBusy} />
      )}
      <PriceList data={pricesOf(course)} />
    </>
  );
}

/**
 * IDLE counts as busy too, because no price has arrived yet. `usePayment` refuses to pay in the
 * same two states, so the two lists have to agree.
 */
const busy: readonly number[] = [fetchStatus.IN_PROGRESS, fetchStatus.IDLE];

export function CheckoutForm(props: CheckoutFormProps) {
  const { checkout, form, needs, addresses } = props;
  const { t } = useTranslation();
  // Used only for a purchase on the website. `pay` takes the credits from the store instead.
  const [credits, setCredits] = useState("");
  // Each validated payment attempt sets this again, so the mark disappears once the addresses are
  // complete.
  const [isAddressMissing, setAddressMissing] = useState(false);
  const { checkoutCourseData: course } = checkout;
  const { addressData, addressCallbacks } = addresses;
  const isOnWebsite = isSoldOnWebsite(course);
  const isBusy = busy.includes(checkout.paymentFetchStatus);
  const scroll = useRef<ScrollView>(null);
  // A ref, because the offset is only read when a payment attempt fails, and a layout change needs
  // no new render.
  const topOfFields = useRef(0);
  const payment = usePayment({
    ...{ checkout, form, needs, addressData },
    // Called with two false flags if nothing is missing. If fields and addresses are both missing,
    // the addresses are marked but the form scrolls to the fields, which come first.
    showMissing({ isField, isAddress }) {
      setAddressMissing(isAddress);
      if (isField) scroll.current?.scrollTo({ y: topOfFields.current });
      // The addresses are at the end of the form.
      else if (isAddress) scroll.current?.scrollToEnd();
    },
  });
  return (
    <KeyboardFrame>
      <PageScroll
        ref={scroll}
        column="form"
        style={styles.fill}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
      >
        <Product checkout={checkout} isBusy={isBusy} />
        <Divider variant="full-bleed" />
        <Text category="c1" appearance="hint">
          {`${t("common:Note")}: ${t("common:mandatoryFieldsNote")}`}
        </Text>
        {!isOnWebsite && (
          <View
            onLayout={({ nativeEvent }) => {
              // `y` is relative to the parent view, so wrapping this view in another one would
              // make `scrollTo` stop at the wrong place.
              topOfFields.current = nativeEvent.layout.y;
            }}
          >
            <BuyerDetails {...props} />
          </View>
        )}
        <Divider variant="full-bleed" />
        <Reductions
          checkout={checkout}
          couponCode={props.couponCode}
          isBusy={isBusy}
          onCredits={setCredits}
        />
        {!isOnWebsite && (
          <AddressNavigator
            addressData={addressData}
            addressCallbacks={addressCallbacks}
            showErrorForAddress={isAddressMissing}
          />
        )}
      </PageScroll>
      <PaymentButton
        amountPayable={money(course.amount)}
        isPaymentLoading={isBusy}
        shouldGoToWebPayment={isOnWebsite}
        onPaymentStart={() => (isOnWebsite ? payment.payOnWebsite(credits) : payment.pay())}
      />
    </KeyboardFrame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { padding: 16, paddingBottom: 32, gap: 16 },
});
