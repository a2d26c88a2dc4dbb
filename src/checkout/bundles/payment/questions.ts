import { failWith } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, paymentType } from "@/core/constants";
import { PaymentGatewayId } from "@/core/enums";
import type { ApiResult } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { isRecord } from "@/core/utils";
import { t } from "@/i18n";
import { paymentApis } from "../../constants";
import type { VerificationAnswer } from "../../conversion/answers";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import type { Buyer, Purchase } from "../../models/paymentModels";
import { filled } from "./fields";

const isPaidToGateway = () =>
  Number.parseInt(String(getCustomerConfig().PAYMENT_TYPE), 10) === paymentType.WEB_OR_SDK_PAYMENT;

/** URL and body of the request that asks the server about a payment. */
export interface Question {
  address: string;
  body: Record<string, unknown>;
}

interface Asked {
  productId: number;
  order?: OrderSummaryData | null;
  purchase?: Purchase | null;
}

export function questionAbout({ productId, order, purchase }: Asked): Question {
  const gatewayId = order?.gatewayCredentials.gatewayId;
  const isHdfc = gatewayId === PaymentGatewayId.HDFC_PAYMENT_GATEWAY;
  const way = isPaidToGateway()
    ? { transaction_id: order?.transactionId, gateway_id: gatewayId }
    : { in_app_payment: true };
  return {
    address: isHdfc ? paymentApis.HDFC_PAYMENT_VERIFY : paymentApis.PAYMENT_VERIFY,
    body: {
      ...filled({ payment_details: purchase }),
      ...way,
      course_id: productId,
      school_id: getCustomerConfig().SCHOOL_ID,
    },
  };
}

export const buyerPart = ({ email, mobile, name, pan, dob }: Buyer) =>
  email || mobile ? { user: filled({ email, mobile, name, pan, dob }) } : {};

const UNPAID = "created";

const underWay = new Map<string, Promise<ApiResult<VerificationAnswer>>>();

/**
 * Any non-empty response is a receipt, unless its status says that the order is unpaid. An empty response doesn't tell
 * whether the payment has arrived.
 */
async function post({ httpApi }: ActionContext, { address, body }: Question) {
  const result = await httpApi.post<VerificationAnswer>(address, body);
  const { response } = result;
  if (!isRecord(response) || !Object.keys(response).length) throw failWith(t("payment:tryAgain"));
  if (response.status !== UNPAID) return result;
  throw { error: { errorCode: apiErrorCodes.INVALID_PARAMS, errorMessage: t("payment:tryAgain") } };
}

/**
 * Resolves to the server's receipt for a payment, or rejects with the reason why there is none. If an identical request
 * is already pending, no new request is sent and both callers get the same response.
 */
export function askForReceipt(
  context: ActionContext,
  question: Question,
): Promise<ApiResult<VerificationAnswer>> {
  const key = JSON.stringify([context.getState().learnerSession, question]);
  const asked = underWay.get(key) ?? post(context, question).finally(() => underWay.delete(key));
  underWay.set(key, asked);
  return asked;
}
