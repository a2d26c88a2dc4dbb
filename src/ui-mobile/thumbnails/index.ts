export { BackgroundThumbnail, type BackgroundThumbnailProps } from "./BackgroundThumbnail";
export type { ColorPair, RadiusName, Ratio } from "./frame";
export { Thumbnail, type ThumbnailProps } from "./Thumbnail";
export { type ThemeContextProps, WithThemeContextProvider } from "./WithThemeContextProvider";
