export { type Country, findCountry } from "./countries";
export {
  PhoneInput,
  type PhoneInputHandle,
  PhoneInputWithoutRef,
  PhoneInputWithRef,
  phoneInputVariant,
} from "./PhoneInput";
export { fullNumberOf } from "./phoneNumber";
