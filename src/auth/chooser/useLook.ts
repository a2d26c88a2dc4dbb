import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { ChooserData } from "./constructData";

/** Colours that can be read on the school's picture, light or dark. */
export function useLook({ isBackgroundWhite, isPellumoAppEnabled }: ChooserData) {
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  const theme = useKittenTheme();
  const isPlain = isBackgroundWhite !== isDarkMode;
  const links = isPlain ? "primary" : "control";
  const words = isPlain ? "basic" : "control";
  return {
    /** Under the picture, for as long as it takes to come. */
    ground: theme[isPlain || isDarkMode ? "background-basic-color-4" : "background-alternative-color-4"],
    button: isPlain ? ("primary" as const) : ("control" as const),
    /** On the white button the school's colour, as far as it can be read there. */
    buttonLabel: isPlain ? undefined : { color: theme["text-control-primary-color"] },
    links: isPellumoAppEnabled ? ("basic" as const) : links,
    words: isPellumoAppEnabled ? ("basic" as const) : words,
    /** Light words need a darker ground than a light picture gives. */
    isPictureDimmed: isBackgroundWhite && isDarkMode,
  } as const;
}
export type Look = ReturnType<typeof useLook>;
