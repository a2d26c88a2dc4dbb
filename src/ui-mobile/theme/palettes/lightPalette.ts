import { sharedPalette } from "./sharedPalette";

/** The standard light colours, before a school's own are laid over them. */
export const lightPalette: Readonly<Record<string, string>> = {
  ...sharedPalette,
  "background-basic-color-1": "$color-basic-100",
  "background-basic-color-2": "$color-basic-200",
  "background-basic-color-3": "$color-basic-300",
  "background-basic-color-4": "$color-basic-400",
  "background-alternative-color-1": "$color-basic-800",
  "background-alternative-color-2": "$color-basic-900",
  "background-alternative-color-3": "$color-basic-1000",
  "background-alternative-color-4": "$color-basic-1100",
  "border-basic-color-1": "$color-basic-100",
  "border-basic-color-2": "$color-basic-200",
  "border-basic-color-3": "$color-basic-300",
  "border-basic-color-4": "$color-basic-400",
  "border-basic-color-5": "$color-basic-500",
  "border-alternative-color-1": "$color-basic-800",
  "border-alternative-color-2": "$color-basic-900",
  "border-alternative-color-3": "$color-basic-1000",
  "border-alternative-color-4": "$color-basic-1100",
  "border-alternative-color-5": "$color-basic-1100",
  "text-basic-color": "$color-basic-800",
  "text-alternate-color": "$color-basic-100",
  "outline-color": "$color-basic-transparent-200",
  "color-basic-600": "#5B6782",
  "text-basic-color-2": "$color-basic-700",
};
