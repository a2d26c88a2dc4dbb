import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { RaiseTicketButton } from "@/support";
import { PaymentState as steps } from "@/ui-mobile/enums";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { webFormGateways } from "../constants";
import { completeReceipt } from "../conversion/verification";
import { money } from "../payment/prices";
import { retryVerifyPayment } from "../payment/roads";
import { supportDetails } from "../payment/school";
import type { Checkout } from "../payment/useCheckout";
import { paymentDetails } from "./orderDetails";
import { PostPayment } from "./PostPayment";

const { SUCCESS, FAILED } = fetchStatus;

/** Covers the checkout once the platform has said how the payment ended. */
export function Outcome({ checkout, hasSupport }: { checkout: Checkout; hasSupport?: boolean }) {
  const { isDarkMode = false } = useTavoroCtx();
  const { step, status } = checkout.checkoutStep;
  if (step !== steps.PAYMENT_VERIFY || (status !== SUCCESS && status !== FAILED)) return null;
  const { checkoutCourseData: course, orderSummaryData, app, actions } = checkout;
  const receipt = completeReceipt(checkout.paymentVerifyData, orderSummaryData, course.courseTitle);
  const gatewayId = orderSummaryData?.gatewayCredentials.gatewayId ?? course.gatewayId ?? 0;
  return (
    <View style={StyleSheet.absoluteFill}>
      <PostPayment
        isVerifySuccessful={status === SUCCESS}
        isOpen={checkout.isPaymentOpen}
        paymentVerifyData={receipt}
        postPaymentPrice={receipt.amount === undefined ? undefined : money(receipt.amount)}
        courseType={course.courseType}
        image={course.courseImage}
        supportDetails={supportDetails()}
        support={
          hasSupport && status === FAILED ? (
            <RaiseTicketButton hasWords srcDetails={paymentDetails(checkout)} />
          ) : null
        }
        shouldNotAllowRetryPayment={!checkout.isPaymentOpen && webFormGateways.includes(gatewayId)}
        onSuccess={() => actions.goOn(isDarkMode)}
        retry={() => void retryVerifyPayment(app)}
      />
    </View>
  );
}
