export { AffiliatePageData } from "./bundles/affiliatePageBundle";
export { PaymentHistoryData } from "./bundles/paymentHistoryBundle";
export { referralBundle } from "./bundles/referralBundle";
export { settingsBundle } from "./bundles/settingsBundle";
export { thankyouBundle } from "./bundles/thankyouBundle";
export { walletBundle } from "./bundles/walletBundle";
export type * from "./models";
