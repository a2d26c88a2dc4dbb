export type { OrderSummaryData, VerifyData } from "./models/fastCheckoutModels";
export type * from "./models/subscriptions";
