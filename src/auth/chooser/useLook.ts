import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { ChooserData } from "./constructData";

/** Text and button colours that are readable on the school's background picture, which can be light or dark. */
export function useLook({ isBackgroundWhite, isPellumoAppEnabled }: ChooserData) {
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  const theme = useKittenTheme();
  const isPlain = isBackgroundWhite !== isDarkMode;
  const links = isPlain ? "primary" : "control";
  const words = isPlain ? "basic" : "control";
  return {
    /** The background colour until the picture has loaded. */
    ground: theme[isPlain || isDarkMode ? "background-basic-color-4" : "background-alternative-color-4"],
    button: isPlain ? ("primary" as const) : ("control" as const),
    /** The school's colour for the label of a white button, adjusted so that it stays readable. */
    buttonLabel: isPlain ? undefined : { color: theme["text-control-primary-color"] },
    links: isPellumoAppEnabled ? ("basic" as const) : links,
    words: isPellumoAppEnabled ? ("basic" as const) : words,
    /** Whether to darken the light background picture, so that the light text of dark mode is readable. */
    isPictureDimmed: isBackgroundWhite && isDarkMode,
  } as const;
}
export type Look = ReturnType<typeof useLook>;
