import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/** The frame that makes text fields and selects of one form look alike. */
export function useFieldFrame() {
  const { borderRadius, borderWidth } = useTheme().theme.textField;
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  return { borderRadius, borderWidth, marginBottom: 0, backgroundColor };
}
