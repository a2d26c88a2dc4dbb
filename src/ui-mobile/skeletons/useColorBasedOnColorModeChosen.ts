import { useMemo } from "react";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

/** Each entry is a colour token, followed by the colour that is used if the theme doesn't have this token. */
const tones = {
  light: { background: ["color-basic-300", "#EDF1F7"], highlight: ["color-basic-400", "#E4E9F2"] },
  dark: { background: ["color-basic-800", "#222B45"], highlight: ["color-basic-900", "#1A2138"] },
} as const;

/**
 * Background and highlight colour of the placeholders. Memoised, so that the same array is returned until one of the
 * colours changes.
 */
export function useColorBasedOnColorModeChosen(): readonly [background: string, highlight: string] {
  const theme = useKittenTheme();
  const { background, highlight } = tones[useTavoroCtx().isDarkMode ? "dark" : "light"];
  const base = theme[background[0]] || background[1];
  const shine = theme[highlight[0]] || highlight[1];
  return useMemo(() => [base, shine], [base, shine]);
}
