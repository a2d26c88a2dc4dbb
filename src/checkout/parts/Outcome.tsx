/*
 * Maps the stage of a purchase to the result page that is drawn over the checkout. The stage
 * decides the ending: `paid` counts as success, `unanswered` as open, and `refused` sets neither
 * flag, which leaves the failure ending. The receipt, the product and the contacts are gathered
 * here, and the page's two callbacks lead on through `actions.goOn` or ask for the verification
 * again through `retryVerifyPayment`.
 */
import { StyleSheet, View } from "react-native";
import { RaiseTicketButton } from "@/support";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { completeReceipt } from "../conversion/verification";
import { getWebviewSource } from "../payment/forms";
import { retryVerifyPayment } from "../payment/paymentMethods";
import { money } from "../payment/prices";
import { supportDetails } from "../payment/school";
import type { Checkout } from "../payment/useCheckout";
import { paymentDetails } from "./orderDetails";
import { PostPayment } from "./PostPayment";

/** Covers the checkout with the result of the payment. */
export function Outcome({ checkout, hasSupport }: { checkout: Checkout; hasSupport?: boolean }) {
  const { isDarkMode = false } = useTavoroCtx();
  const { purchaseStage: stage } = checkout;
  // In every other stage nothing is drawn, so the checkout beneath isn't covered.
  if (stage !== "paid" && stage !== "refused" && stage !== "unanswered") return null;
  const { checkoutCourseData: course, orderSummaryData, app, actions } = checkout;
  // `amount` can be undefined here. It is then passed on without formatting, and the receipt omits
  // its row.
  const receipt = completeReceipt(checkout.paymentVerifyData, orderSummaryData, course.courseTitle);
  return (
    <View style={StyleSheet.absoluteFill}>
      <PostPayment
        isVerifySuccessful={stage === "paid"}
        isOpen={stage === "unanswered"}
        paymentVerifyData={receipt}
        postPaymentPrice={receipt.amount === undefined ? undefined : money(receipt.amount)}
        courseType={course.courseType}
        image={course.courseImage}
        supportDetails={supportDetails()}
        support={
          hasSupport && stage !== "paid" ? (
            <RaiseTicketButton hasWords srcDetails={paymentDetails(checkout)} />
          ) : null
        }
        // A gateway's payment page can't be used twice for the same order.
        shouldNotAllowRetryPayment={stage === "refused" && Boolean(getWebviewSource(orderSummaryData))}
        onSuccess={() => actions.goOn(isDarkMode)}
        retry={() => void retryVerifyPayment(app)}
      />
    </View>
  );
}
