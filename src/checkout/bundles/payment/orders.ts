import { failWith, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { Bundle } from "@/core/store";
import { formatDate } from "@/core/utils";
import { t } from "@/i18n";
import { UserConsentStatus } from "@/ui-mobile/enums";
import { paymentActions as actions, paymentApis } from "../../constants";
import type { OrderAnswer, VerificationAnswer } from "../../conversion/answers";
import { isFreeOrder, isPayableOrder } from "../../conversion/order";
import { filled } from "./fields";
import { announcePurchase, soldWith } from "./product";
import { findPaid } from "./unverified";

type OrderArgs = Parameters<StoreActions["doFetchOrderSummary"]>;

const buyerOf = ([, , , email, mobile, name, , , , pan, dob, , , identity, panStatus]: OrderArgs) => {
  if (!email && !mobile && !name) return {};
  const own = filled({ email, mobile, name, pan, dob });
  const known = identity ? filled({ pan: identity.pan, dob: identity.dob, name: identity.name }) : {};
  return { user: { ...own, ...known, ...filled({ pan_status: panStatus }) }, is_fast_checkout: true };
};

function toOrder(args: OrderArgs, began?: number): Record<string, unknown> {
  const [courseId, priceId, , , , , address, couponCode, walletCredits, , , traceCode, consent] = args;
  return {
    course_id: courseId,
    school_id: getCustomerConfig().SCHOOL_ID,
    ...filled({ pricing_id: priceId }),
    ...buyerOf(args),
    ...(consent && { consent_status: UserConsentStatus.ACCEPTED }),
    ...filled({
      address,
      coupon_code: couponCode,
      wallet_credits_used: walletCredits,
      trace_code: traceCode,
      payment_session_start_time: began && formatDate(began, "YYYY-MM-DD HH:mm:ss"),
    }),
  };
}

/** The receipt of an order that cost nothing. It comes with the order itself. */
const receiptOf = (answer: OrderAnswer) => ({
  course_title: answer.course?.title,
  seo_title: answer.course?.seo_title,
  receipt_number: answer.transaction_id,
  amount: answer.invoice?.amount ?? 0,
  ...answer,
});

export const orderActions: Pick<Bundle, "doFetchOrderSummary"> = {
  doFetchOrderSummary:
    (...args) =>
    async (context) => {
      const { dispatch, getState, httpApi } = context;
      const { paymentSessionTs } = getState().payment;
      const [courseId, , bundleCourseIds, email, mobile, name, , , , pan, dob] = args;
      const params = toOrder(args, paymentSessionTs);
      const isAwaited = () => getState().payment.awaitedOrder === params;
      let paid: VerificationAnswer | undefined;
      await run<OrderAnswer>(context, {
        start: { type: actions.ORDERS_API_REQUEST, params },
        // A visitor who signs in meanwhile is the buyer all the same.
        audience: "everyone",
        request: async () => {
          paid = await findPaid(context, courseId, email);
          return paid ? { response: {} } : httpApi.post<OrderAnswer>(paymentApis.ORDERS, params);
        },
        succeed: (response) => {
          if (paid) {
            announcePurchase(context, soldWith(courseId, bundleCourseIds));
            return { type: actions.EARLIER_PAYMENT_FOUND, response: paid, params };
          }
          if (!isPayableOrder(response)) throw failWith(t("payment:tryAgain"));
          if (isFreeOrder(response)) {
            if (isAwaited())
              dispatch({ type: actions.PAYMENT_VERIFY_SUCCESS, response: receiptOf(response) });
            announcePurchase(context, soldWith(courseId, bundleCourseIds));
          }
          const buyer = { email, mobile, name, pan, dob, paymentSessionTs };
          return { type: actions.ORDERS_API_SUCCESS, response, params, ...buyer };
        },
        fail: (error) => ({ type: actions.ORDERS_API_FAILED, error, params }),
      });
    },
};
