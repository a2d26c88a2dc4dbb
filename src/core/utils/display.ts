import { getCustomerConfig } from "@/core/config-state";
import { currencySymbols } from "@/core/constants";

/**
 * The symbol of the viewer's currency. Until the viewer's currency is known, this is the symbol of the school's
 * currency.
 */
export const getLocalisedCurrency = (): string =>
  currencySymbols[Number(getCustomerConfig().CURRENCY)] ?? currencySymbols.other;

/**
 * Removes floating-point errors from a sum of prices: 499.9 - 349.49 is 150.41, not 150.40999999999997. No currency has
 * more than three decimals.
 */
export const reckoned = (amount: number): number => Math.round(amount * 1000) / 1000;

const QUALITIES = ["Best", "Better", "Good", "Average"] as const;

export const getVideoQualitySelectorText = (index: number) => QUALITIES[index] ?? "auto";

const THREE_DIGITS = /^[0-9a-f]{3}$/i;

/**
 * Converts a hexadecimal colour and an opacity in percent to "rgba(...)". An empty colour means the school's primary
 * colour.
 */
export function convertHexToRGBA(colour: string | null | undefined = "#ffffff", opacity: number): string {
  const digits = (colour || getCustomerConfig().primaryColor || "#ffffff").replace("#", "");
  const full = THREE_DIGITS.test(digits) ? digits.replace(/./g, "$&$&") : digits;
  const [r, g, b] = [0, 2, 4].map((start) => Number.parseInt(full.slice(start, start + 2), 16));
  return `rgba(${r}, ${g}, ${b}, ${opacity / 100})`;
}

interface WithPrimaryColour {
  theme_config?: { colors?: { primary?: { main?: string } } } | null;
}

export const getPrimaryColorForTestGraph = (
  settings: WithPrimaryColour | undefined,
  fallback: string,
): string => settings?.theme_config?.colors?.primary?.main ?? fallback;
