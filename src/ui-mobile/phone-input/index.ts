export { type Country, findCountry } from "./countries";
export {
  PhoneInput,
  type PhoneInputHandle,
  PhoneInputWithoutRef,
  type PhoneInputWithoutRefProps,
  PhoneInputWithRef,
  type PhoneInputWithRefProps,
  phoneInputVariant,
} from "./PhoneInput";
export { fullNumberOf } from "./phoneNumber";
