import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { RaiseTicketButton } from "@/support";
import { PaymentState as steps } from "@/ui-mobile/enums";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { webFormGateways } from "../constants";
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
  const { checkoutCourseData: course, paymentVerifyData, orderSummaryData, app, actions } = checkout;
  const gatewayId = orderSummaryData?.gatewayCredentials.gatewayId ?? course.gatewayId ?? 0;
  return (
    <View style={StyleSheet.absoluteFill}>
      <PostPayment
        isVerifySuccessful={status === SUCCESS}
        paymentVerifyData={paymentVerifyData}
        postPaymentPrice={money(paymentVerifyData?.amount)}
        courseType={course.courseType}
        image={course.courseImage}
        supportDetails={supportDetails()}
        support={
          hasSupport && status === FAILED ? (
            <RaiseTicketButton hasWords srcDetails={paymentDetails(checkout)} />
          ) : null
        }
        shouldNotAllowRetryPayment={webFormGateways.includes(gatewayId)}
        onSuccess={() => actions.goOn(isDarkMode)}
        retry={() => void retryVerifyPayment(app)}
      />
    </View>
  );
}
