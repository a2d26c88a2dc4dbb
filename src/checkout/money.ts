import { getCustomerConfig } from "@/core/config";
import { countryAbbrevation } from "@/core/constants";
import { getLocalisedCurrency } from "@/core/utils";

/** The country of the school's currency, which is preselected in phone number fields. */
export const getDefaultCountry = (): string =>
  countryAbbrevation[Number(getCustomerConfig().CURRENCY)] ?? "IN";

/**
 * Formats an amount with the separators that are usual in `country`. The currency symbol is always that of the school's
 * currency.
 */
export function currencyFormatter(
  amount: number | string,
  _currency?: unknown,
  language = "en",
  country = getDefaultCountry(),
): string {
  const format = new Intl.NumberFormat(`${language}-${country}`, { maximumFractionDigits: 3 });
  return `${getLocalisedCurrency()} ${format.format(Number(amount))}`;
}
