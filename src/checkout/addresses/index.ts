export { getDefaultCountry } from "../money";
export { AddressNavCard } from "./AddressNavCard";
export { AddressNavigator, type AddressNavigatorProps } from "./AddressNavigator";
export { nowhere, readPlace, writePlace } from "./places";
export type { CheckoutAddressData } from "./summary";
export { isValidGstin, isValidPan } from "./taxIdentifiers";
export { useCheckoutAddresses, useLearnerAddresses } from "./useAddresses";
