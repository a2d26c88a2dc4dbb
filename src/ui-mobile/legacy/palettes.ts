/** Text and background colours of builds with a light theme. `legacyDarkPalette` is for builds with a dark theme. */
export const legacyLightPalette = Object.freeze({
  primaryText: "rgba(0, 0, 0, 0.8)",
  secondaryText: "rgba(0, 0, 0, 0.6)",
  legendColor: "rgba(0, 0, 0, 0.3)",
  disabledColor: "#e8e8e8",
  shadowColor: "#d4d4d4",
  card: "#fff",
  backgroundPrimary: "#fff",
  backgroundSecondary: "#fcfcfc",
  backgroundTertiary: "#fcfcfc",
  borderColor: "rgba(0, 0, 0, 0.03)",
  progressColor: "rgba(0, 0, 0, 0.1)",
  graphLineColor: "transparent",
  light: "rgba(0,0,0,0.1)",
  medium: "rgba(0,0,0,0.2)",
});

/**
 * Takes the keys from the light palette but allows any string as a value, so a colour that is
 * missing from the dark palette is a type error.
 */
type Palette = Readonly<Record<keyof typeof legacyLightPalette, string>>;
/**
 * `colors.ts` picks this palette if `IS_DARK_THEME` is "true" or "1". It spreads the palette last,
 * so a key added here would replace a fixed or brand colour of the same name.
 */
export const legacyDarkPalette: Palette = Object.freeze({
  primaryText: "rgba(255, 255, 255, 0.9)",
  secondaryText: "rgba(255, 255, 255, 0.7)",
  legendColor: "rgba(255, 255, 255, 0.5)",
  disabledColor: "#8c8c8c",
  shadowColor: "#000",
  card: "#2d2d2d",
  backgroundPrimary: "#000",
  backgroundSecondary: "#1a1a1a",
  backgroundTertiary: "#2b2d2d",
  borderColor: "rgba(255, 255, 255, 0.1)",
  progressColor: "rgba(255, 255, 255, 0.1)",
  graphLineColor: "rgba(0, 0, 0, 0.8)",
  light: "rgba(255, 255, 255,0.3)",
  medium: "rgba(255, 255, 255,0.5)",
});
