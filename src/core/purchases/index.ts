export { addPurchaseListner, removePurchaseListner } from "./listeners";
export {
  fetchInAppDetailsAndStoreInPersist,
  getCachedInAppProductData,
  getInAppPersistKey,
  getInAppPurchaseData,
} from "./products";
export { requestInappPurchase } from "./requestInappPurchase";
