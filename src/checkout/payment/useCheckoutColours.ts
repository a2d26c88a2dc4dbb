import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { CheckoutColours } from "./gateways";

/** The school's colours, for payment SDKs that support a theme. */
export function useCheckoutColours(): CheckoutColours {
  const colors = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  return {
    primary: colors["color-primary-500"],
    text: colors[isDarkMode ? "color-basic-800" : "color-basic-100"],
    secondaryText: colors["color-primary-100"],
  };
}
