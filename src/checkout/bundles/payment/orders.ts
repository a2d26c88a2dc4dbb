/*
 * Creates an order on the server and turns the answer into store actions. The request body is
 * built first, with the buyer's part left out if nobody can be identified. The post goes out only
 * after earlier payments for the same product have been checked. A free order is confirmed
 * straight from the answer, while any other order still has to be paid.
 */
import { failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { UserConsentStatus } from "@/core/enums";
import type { Bundle } from "@/core/store";
import { formatDate } from "@/core/utils";
import { t } from "@/i18n";
import { paymentActions as actions, paymentApis } from "../../constants";
import type { OrderAnswer } from "../../conversion/answers";
import { isFreeOrder, isPayableOrder, setOrderSummaryData } from "../../conversion/order";
import type { OrderRequest } from "../../models/paymentModels";
import { filled } from "./fields";
import { assertUnpaid } from "./ledger";
import { announcePurchase, soldWith } from "./product";

function buyerOf({ buyer = {}, identity, panStatus }: OrderRequest) {
  const { email, mobile, name, pan, dob } = buyer;
  // A PAN or date of birth alone does not count: without email, mobile and name, neither `user`
  // nor `is_fast_checkout` is sent.
  if (!email && !mobile && !name) return {};
  const own = filled({ email, mobile, name, pan, dob });
  const known = identity ? filled({ pan: identity.pan, dob: identity.dob, name: identity.name }) : {};
  // Later spreads win, so a typed name "Ann" gives way to "Ann Lee" from `identity`, while an
  // empty identity field leaves the typed value in place.
  return { user: { ...own, ...known, ...filled({ pan_status: panStatus }) }, is_fast_checkout: true };
}

function toOrder(order: OrderRequest, began?: number): Record<string, unknown> {
  const { courseId, priceId, address, couponCode, walletCredits, traceCode, hasConsented } = order;
  // `filled` drops zeros as well as blanks, so a `priceId` or `walletCredits` of 0 is not sent at
  // all.
  return {
    course_id: courseId,
    school_id: getCustomerConfig().SCHOOL_ID,
    ...filled({ pricing_id: priceId }),
    ...buyerOf(order),
    ...(hasConsented && { consent_status: UserConsentStatus.ACCEPTED }),
    ...filled({
      address,
      coupon_code: couponCode,
      wallet_credits_used: walletCredits,
      trace_code: traceCode,
      payment_session_start_time: began && formatDate(began, "YYYY-MM-DD HH:mm:ss"),
    }),
  };
}

/**
 * Builds the receipt of a free order from the response to the order request, because free orders need no verification
 * request.
 */
const receiptOf = (answer: OrderAnswer) => ({
  course_title: answer.course?.title,
  seo_title: answer.course?.seo_title,
  receipt_number: answer.transaction_id?.toString(),
  amount: answer.invoice?.amount ?? 0,
  course_type: answer.course?.course_type,
  ...answer,
});

export const orderActions: Pick<Bundle, "doFetchOrderSummary"> = {
  doFetchOrderSummary: (order) => async (context) => {
    const { dispatch, getState, httpApi } = context;
    // Read once before the request, so the success action carries the same session start as the
    // body, even if the state changes meanwhile.
    const { paymentSessionTs, courseData } = getState().payment;
    const { courseId, bundleCourseIds, buyer } = order;
    const params = toOrder(order, paymentSessionTs);
    await run<OrderAnswer>(context, {
      start: { type: actions.ORDERS_API_REQUEST, params },
      // If a visitor signs in while this request is pending, they are still the buyer and need the response.
      audience: "everyone",
      request: async () => {
        // Must come before the post: it throws if an earlier payment has arrived or may still
        // arrive, and then no second order is created. Its questions to the server run side by
        // side, each limited to five seconds.
        await assertUnpaid(context, courseId, buyer?.email);
        return httpApi.post<OrderAnswer>(paymentApis.ORDERS, params, filled({ vl: courseData.location }));
      },
      succeed: (response) => {
        // Stops an unpayable answer before a success action of either kind is produced.
        if (!isPayableOrder(response)) throw failWith(t("payment:tryAgain"));
        if (isFreeOrder(response)) {
          // Dispatched before the order's own success action is returned, so the receipt is
          // handled first.
          dispatch({
            type: actions.PAYMENT_VERIFY_SUCCESS,
            response: receiptOf(response),
            order: setOrderSummaryData(response),
            courseId,
            isEventNeedToBeProcessed: true,
          });
          announcePurchase(context, soldWith(courseId, bundleCourseIds));
        }
        // Puts the buyer's fields at the top level of the action; a missing `buyer` adds nothing.
        return { type: actions.ORDERS_API_SUCCESS, response, params, ...buyer, paymentSessionTs };
      },
      fail: (error) => ({ type: actions.ORDERS_API_FAILED, error, params }),
    });
  },
};
