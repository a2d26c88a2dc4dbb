import { failWith, send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { notifications, paymentType } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { t } from "@/i18n";
import { PaymentGatewayId } from "@/ui-mobile/enums";
import { paymentActions as actions, paymentApis } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import { getDataFromUrl, tellsFailure } from "../../conversion/statusPage";
import { filled } from "./fields";
import { announcePurchase, soldWith } from "./product";

const isPaidToGateway = () =>
  Number.parseInt(String(getCustomerConfig().PAYMENT_TYPE), 10) === paymentType.WEB_OR_SDK_PAYMENT;

type VerifyArgs = Parameters<StoreActions["doVerifyPayment"]>;

/** Where one gateway's payments are verified, and all others'. */
export const verificationAddress = (order?: VerifyArgs[3]) =>
  order?.gatewayCredentials.gatewayId === PaymentGatewayId.HDFC_PAYMENT_GATEWAY
    ? paymentApis.HDFC_PAYMENT_VERIFY
    : paymentApis.PAYMENT_VERIFY;

export function toQuestion([purchase, productId, , order, email, mobile, name, pan, dob]: VerifyArgs) {
  const way = isPaidToGateway()
    ? { transaction_id: order?.transactionId, gateway_id: order?.gatewayCredentials.gatewayId }
    : { in_app_payment: true };
  return {
    ...filled({ payment_details: purchase }),
    ...way,
    course_id: productId,
    school_id: getCustomerConfig().SCHOOL_ID,
    ...((email || mobile) && { user: filled({ email, mobile, name, pan, dob }) }),
  };
}

/** Only a payment has a receipt's number or a date: an answer may also tell of an order that nobody has paid. */
export const isReceipt = (answer?: VerificationAnswer | null): boolean =>
  Boolean(answer?.receipt_number || answer?.payment_date || answer?.payment_time);

type Verifying = Pick<Bundle, "doVerifyPayment" | "doPaymentVerifySuccess" | "doPaymentVerifyFailure">;

export const verifyActions: Verifying = {
  /** Whether the money has come, only the platform knows. */
  doVerifyPayment:
    (...args) =>
    async (context) => {
      const { dispatch, httpApi } = context;
      const [purchase, productId, courseIds, order] = args;
      const params = toQuestion(args);
      const failure = await send<VerificationAnswer>(context, {
        start: { type: actions.PAYMENT_VERIFY_REQUEST, params },
        audience: "everyone",
        request: () => httpApi.post<VerificationAnswer>(verificationAddress(order), params),
        succeed: (response) => {
          if (!isReceipt(response)) throw failWith(t("payment:tryAgain"));
          const { productId: soldInStore } = purchase ?? {};
          return {
            type: actions.PAYMENT_VERIFY_SUCCESS,
            response,
            order,
            ...(soldInStore !== undefined && { productId: soldInStore }),
          };
        },
        fail: (error) => ({ type: actions.PAYMENT_VERIFY_FAILED, error, payload: purchase, order }),
      });
      if (failure) return;
      dispatch({ type: notifications.DATA_EXPIRED, courseIds: soldWith(productId, courseIds) });
      dispatch({ type: notifications.COURSE_PURCHASED });
    },
  doPaymentVerifySuccess: (address, productId, bundleCourseIds) => (context) => {
    context.dispatch({ type: actions.PAYMENT_VERIFY_SUCCESS, response: getDataFromUrl(address) });
    announcePurchase(context, soldWith(productId, bundleCourseIds));
  },
  doPaymentVerifyFailure:
    (address) =>
    ({ dispatch }) => {
      const error = address
        ? { errorCode: 0, errorMessage: address }
        : { errorCode: 0, errorMessage: "unknown" };
      const payload = address && tellsFailure(address) ? getDataFromUrl(address) : undefined;
      dispatch({ type: actions.PAYMENT_VERIFY_FAILED, error, payload });
    },
};
