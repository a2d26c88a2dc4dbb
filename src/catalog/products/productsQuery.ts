import { getCustomerConfig } from "@/core/config";
import { OS, paymentType } from "@/core/constants";
import { getInAppPurchaseData } from "@/core/purchases";
import { device } from "@/platform/device";
import type { PricingsAnswer } from "./answers";
import { segmentQuery } from "./segmentQuery";

/** Whether products are sold through the phone's app store. */
export const isSoldInApp = (): boolean =>
  Number.parseInt(String(getCustomerConfig().PAYMENT_TYPE), 10) === paymentType.IN_APP_PAYMENT;

/** Parameters of the requests for the school's products and for their prices. */
export const productsQuery = (segmentId?: number | null) => ({
  is_from_classroom: true,
  school_id: getCustomerConfig().SCHOOL_ID,
  device_type: OS,
  ...(isSoldInApp() && { is_in_app: true }),
  ...segmentQuery(segmentId),
});

/** Details from the phone's app store about the products that it sells. */
export async function getInAppPurchaseDetails({ in_app_purchases }: PricingsAnswer) {
  const ids = (in_app_purchases ?? []).flatMap(({ product_id }) => product_id || []);
  return ids.length && device.isIos ? getInAppPurchaseData(ids) : {};
}
