export { address } from "./bundles/addressBundle";
export { paymentBundleNew } from "./bundles/paymentBundle";
export { subscriptionData } from "./bundles/subscriptionBundle";
