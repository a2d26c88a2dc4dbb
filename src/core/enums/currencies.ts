export { countryAbbrevation as CountryAbbrevation, currencyCodes as CurrencyCodes } from "@/core/constants";
