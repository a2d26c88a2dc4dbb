export { getDefaultCountry } from "../money";
export { AddressNavCard } from "./AddressNavCard";
export { AddressNavigator } from "./AddressNavigator";
export type { CheckoutAddressData } from "./summary";
export { isValidGstin, isValidPan } from "./taxIdentifiers";
export { useCheckoutAddresses, useLearnerAddresses } from "./useAddresses";
