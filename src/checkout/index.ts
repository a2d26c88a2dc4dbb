export {
  AddressNavCard,
  AddressNavigator,
  type CheckoutAddressData,
  getDefaultCountry,
  isValidGstin,
  isValidPan,
  useLearnerAddresses,
} from "./addresses";
export { paymentActions } from "./constants";
export type { OrderSummaryData, VerifyData } from "./models/fastCheckoutModels";
export type * from "./models/subscriptions";
export { currencyFormatter } from "./money";
