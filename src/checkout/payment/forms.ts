import { PaymentGatewayId as gateways } from "@/core/enums";
import type { WebSource } from "@/platform/webview";
import { CCAVENUE_PRDUCTION_URL } from "../constants";
import type { OrderSummaryData, RedirectionData } from "../models/fastCheckoutModels";

type Form = Extract<WebSource, { uri: string }>;

const forms: Partial<Record<number, (sent: RedirectionData) => Form>> = {
  [gateways.CCAVENUE_PAYMENT_GATEWAY]: ({ encData, accessCode }) => ({
    uri: CCAVENUE_PRDUCTION_URL,
    method: "POST",
    body: `encRequest=${encData}&access_code=${accessCode}`,
  }),
  [gateways.INSTAMOJO_PAYMENT_GATEWAY]: ({ redirectUrl }) => ({ uri: redirectUrl, method: "GET" }),
};

/** The gateway's payment page for an order, if the app shows that page in a web view. */
export const getWebviewSource = (order: OrderSummaryData | null): Form | undefined =>
  order ? forms[order.gatewayCredentials.gatewayId]?.(order.redirectionData) : undefined;
