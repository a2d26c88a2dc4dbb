export { address } from "./bundles/addressBundle";
export { paymentBundleNew } from "./bundles/paymentBundle";
export { subscriptionData } from "./bundles/subscriptionBundle";
export type { OrderSummaryData, VerifyData } from "./models/fastCheckoutModels";
export type * from "./models/subscriptions";
