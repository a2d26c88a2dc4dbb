export { TavorCtx, type TavoroContext, TavorProvider, useTavoroCtx } from "./appContext";
export { baseThemeUi } from "./baseThemeUi";
export {
  type ColorTheme,
  type ColorToken,
  colorNamed,
  getDarkColorTheme,
  getLightColorTheme,
  iconOn,
  isPrimaryTurned,
  labelOn,
  textOn,
} from "./colorTheme";
export { contrast, parseColor } from "./contrast";
export { fontNames } from "./fontNames";
export { checkIsValidImgURL, validateImgIsSvgFromat } from "./imageAddresses";
export {
  blackTintOverlay,
  bulletCharacter,
  CardTypes,
  DEVICE_TYPE,
  Devices,
  ENTITY_TYPE,
  isAndroidDevice,
  isIosDevice,
  type Kit,
  Kits,
  MediaCardTypes,
  OS_TYPE,
  PLATFORM_OS,
  TStyleVariant,
  WideCardTypes,
} from "./kitConstants";
export { linearGradient } from "./linearGradient";
export { darkPalette } from "./palettes/darkPalette";
export { lightPalette } from "./palettes/lightPalette";
export { perTheme } from "./perTheme";
export type { SxStyle } from "./resolveStyle";
export { scaleThemeWithModerateScale } from "./scaleTheme";
export { generateBoxShadowStyle, generateBoxShadowStyleFromThemeObject } from "./shadows";
export { EvaColorTheme, getColorTheme } from "./startUpPalette";
export {
  type TemplateRecord,
  useCommonConfigOf,
  useEntityOf,
  useMobileTemplateConfig,
  useScreenOf,
  useTemplateOf,
  useWidgetOf,
} from "./templateConfig";
export { ColorThemeProvider, type StyleScales, ThemeProvider, useKittenTheme, useTheme } from "./themes";
export type { ThemeUi } from "./themeUi";
