/*
 * Turns the outcome of a payment into the verify actions that the reducer understands.
 * `doVerifyPayment` asks the server, while the other two actions take the outcome from the address
 * of a page and send no request. After a success, the product and those sold with it are announced
 * as purchased.
 */
import { send } from "@/core/app-state";
import { notifications } from "@/core/constants";
import { isDenied } from "@/core/http";
import type { Bundle } from "@/core/store";
import { paymentActions as actions } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import { getDataFromUrl, tellsFailure } from "../../conversion/statusPage";
import { settle } from "./ledger";
import { announcePurchase, soldWith } from "./product";
import { askForReceipt, buyerPart, questionAbout } from "./questions";

type Verifying = Pick<Bundle, "doVerifyPayment" | "doPaymentVerifySuccess" | "doPaymentVerifyFailure">;

export const verifyActions: Verifying = {
  /** Only the server can confirm a payment. The gateway's own report is not enough. */
  doVerifyPayment:
    ({ purchase, productId, courseIds, order, buyer }) =>
    async (context) => {
      const { dispatch } = context;
      const { address, body } = questionAbout({ productId, order, purchase });
      const params = { ...body, ...buyerPart(buyer ?? {}) };
      const failure = await send<VerificationAnswer>(context, {
        start: { type: actions.PAYMENT_VERIFY_REQUEST, params },
        audience: "everyone",
        request: () => askForReceipt(context, { address, body: params }),
        // With an order, `courseId` lets the reducer ignore the receipt if the learner is buying
        // another product by now. Without one, there is no transaction to settle and the event
        // flag is simply true.
        succeed: (response) => ({
          type: actions.PAYMENT_VERIFY_SUCCESS,
          response,
          ...(order && { order, courseId: productId }),
          ...(purchase?.productId !== undefined && { productId: purchase.productId }),
          isEventNeedToBeProcessed: !order || settle(order.transactionId),
        }),
        // An error that isn't a denial, such as a lost connection, leads to the stage `unanswered`
        // instead of `refused`, because the payment may still have arrived.
        fail: (error) => ({
          type: actions.PAYMENT_VERIFY_FAILED,
          error,
          payload: purchase,
          order,
          isUnanswered: !isDenied(error),
        }),
      });
      // `send` returns the failure, if there is one. Stopping here keeps an unconfirmed purchase
      // from being announced.
      if (failure) return;
      dispatch({ type: notifications.DATA_EXPIRED, courseIds: soldWith(productId, courseIds) });
      dispatch({ type: notifications.COURSE_PURCHASED });
    },
  // The action has no `courseId`, so the reducer applies it in every stage.
  doPaymentVerifySuccess: (address, productId, bundleCourseIds) => (context) => {
    const order = context.store.selectOrderSummaryData();
    context.dispatch({
      type: actions.PAYMENT_VERIFY_SUCCESS,
      response: getDataFromUrl(address),
      isEventNeedToBeProcessed: !order || settle(order.transactionId),
    });
    announcePurchase(context, soldWith(productId, bundleCourseIds));
  },
  doPaymentVerifyFailure:
    (address) =>
    ({ dispatch }) => {
      // The address itself serves as the error message. No `isUnanswered` is sent, so the reducer
      // moves to `refused`, and only from `paying` or `confirming`.
      const error = address
        ? { errorCode: 0, errorMessage: address }
        : { errorCode: 0, errorMessage: "unknown" };
      const payload = address && tellsFailure(address) ? getDataFromUrl(address) : undefined;
      dispatch({ type: actions.PAYMENT_VERIFY_FAILED, error, payload });
    },
};
