import { getCustomerConfig } from "@/core/config-state";
import { currencySymbols } from "@/core/constants";

/** The symbol of the school's currency, or of the viewer's once that is known. */
export const getLocalisedCurrency = (): string =>
  currencySymbols[Number(getCustomerConfig().CURRENCY)] ?? currencySymbols.other;

/** A sum of prices as people reckon it: 499.9 - 349.49 is 150.41, not 150.40999999999997. No currency has more decimals. */
export const reckoned = (amount: number): number => Math.round(amount * 1000) / 1000;

const QUALITIES = ["Best", "Better", "Good", "Average"] as const;

export const getVideoQualitySelectorText = (index: number) => QUALITIES[index] ?? "auto";

const THREE_DIGITS = /^[0-9a-f]{3}$/i;

/** "rgba(...)" of a hexadecimal colour at an opacity in percent; the school's colour when it is empty. */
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
