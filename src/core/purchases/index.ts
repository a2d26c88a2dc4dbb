export { addPurchaseListner, removePurchaseListner } from "./listeners";
export {
  fetchInAppDetailsAndStoreInPersist,
  getCachedInAppProductData,
  getInAppPersistKey,
  getInAppPurchaseData,
} from "./products";
export { type PurchaseRefusal, requestInappPurchase } from "./requestInappPurchase";
