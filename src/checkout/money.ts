import { getCustomerConfig } from "@/core/config";
import { countryAbbrevation } from "@/core/constants";
import { getLocalisedCurrency } from "@/core/utils";

/** The country of the school's currency; phone fields start there. */
export const getDefaultCountry = (): string =>
  countryAbbrevation[Number(getCustomerConfig().CURRENCY)] ?? "IN";

/** An amount as it is written in a country, always with the school's own symbol. */
export function currencyFormatter(
  amount: number | string,
  _currency?: unknown,
  language = "en",
  country = getDefaultCountry(),
): string {
  const format = new Intl.NumberFormat(`${language}-${country}`, { maximumFractionDigits: 3 });
  return `${getLocalisedCurrency()} ${format.format(Number(amount))}`;
}
