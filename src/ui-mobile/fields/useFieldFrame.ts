import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/** The frame style that text fields and selects share. */
export function useFieldFrame() {
  const { borderRadius, borderWidth } = useTheme().theme.textField;
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  return { borderRadius, borderWidth, marginBottom: 0, backgroundColor };
}
