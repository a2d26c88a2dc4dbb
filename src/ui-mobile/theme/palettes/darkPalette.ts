import { sharedPalette } from "./sharedPalette";

/** The standard dark colours, before a school's own are laid over them. */
export const darkPalette: Readonly<Record<string, string>> = {
  ...sharedPalette,
  "background-basic-color-1": "$color-basic-800",
  "background-basic-color-2": "$color-basic-900",
  "background-basic-color-3": "$color-basic-1000",
  "background-basic-color-4": "$color-basic-1100",
  "background-alternative-color-1": "$color-basic-100",
  "background-alternative-color-2": "$color-basic-200",
  "background-alternative-color-3": "$color-basic-300",
  "background-alternative-color-4": "$color-basic-400",
  "border-basic-color-1": "$color-basic-800",
  "border-basic-color-2": "$color-basic-900",
  "border-basic-color-3": "$color-basic-700",
  "border-basic-color-4": "$color-basic-700",
  "border-basic-color-5": "#4A5878",
  "border-alternative-color-1": "$color-basic-100",
  "border-alternative-color-2": "$color-basic-200",
  "border-alternative-color-3": "$color-basic-300",
  "border-alternative-color-4": "$color-basic-400",
  "border-alternative-color-5": "$color-basic-500",
  "text-basic-color": "$color-basic-100",
  "text-alternate-color": "$color-basic-900",
  "outline-color": "$color-basic-700",
  "color-basic-600": "#8F9BB3",
  "text-basic-color-2": "$color-basic-500",
};
