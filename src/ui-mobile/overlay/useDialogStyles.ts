/*
 * Builds the style of a dialog's box from the current theme, which supplies its background colour.
 */
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";

const stylesOf = perTheme((theme) => ({
  dialog: {
    width: "100%",
    maxWidth: 400,
    maxHeight: "100%",
    padding: 20,
    borderRadius: 12,
    backgroundColor: theme["background-basic-color-1"],
    boxShadow: "0 12px 32px rgba(16, 20, 38, 0.24)",
  },
}));

export const useDialogStyles = () => stylesOf(useKittenTheme());
