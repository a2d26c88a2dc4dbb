/*
 * Holds the player's default look as nested groups of colours and scaled sizes. The values are
 * computed once, when the module loads, so they don't follow later changes of the primary colour
 * or the screen. The freeze covers the outer object but not the groups inside it.
 */
import { convertHexToRGBA } from "@/core/utils";
import { Colors } from "@/ui-mobile/legacy";
import { moderateScale } from "@/ui-mobile/sizes";

/**
 * The progress bar uses one colour at several strengths: 30 for the buffered part, 80 for the
 * played part and 100 for the seek button.
 */
const primary = (percent: number) => convertHexToRGBA(Colors.primaryColor, percent);

/** Default sizes and colours of the lesson player. The parent screen can pass its own theme. */
export const DefaultTheme = Object.freeze({
  controls: {
    tabControls: { backgroundColor: "transparent", tabHeight: moderateScale(40) },
    overlayPlayerTabControls: { underlayColor: "#ffffff" },
    optionControls: {
      backgroundColor: "#ffffff",
      underlayColor: "#a9a9a9",
      itemHeight: moderateScale(40),
      iconSize: moderateScale(20, 0.4),
    },
    progressBar: {
      backgroundColor: "transparent",
      currentProgressColor: primary(80),
      currentBufferedColor: primary(30),
      totalDurationColor: "rgba(156, 156, 156, 0.2)",
      progressLineHeight: moderateScale(2, 0.5),
      progressBarHeight: moderateScale(12),
      progressBarBottom: moderateScale(35),
      progressBarSide: moderateScale(10),
      seekButtonRadius: moderateScale(8),
      seekButtonColor: primary(100),
      bookmarkButtonRadius: moderateScale(5),
    },
    slideProgress: { backgroundColor: "transparent", fontSize: moderateScale(14), margin: moderateScale(2) },
  },
  loader: { size: moderateScale(48), color: "rgba(255,255,255,0.8)" },
  slide: { backgroundColor: "#000000", readerBackgroundColor: "#ffffff" },
  watermark: { textColor1: "rgba(255,255,255,0.4)" },
});
/**
 * Derived from the default theme, so a member added there is also required in themes of this type.
 */
export type PlayerTheme = typeof DefaultTheme;
