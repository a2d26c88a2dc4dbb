export { BackgroundThumbnail, type BackgroundThumbnailProps } from "./BackgroundThumbnail";
export { type ColorPair, type RadiusName, type Ratio, usePictureHeight } from "./frame";
export { Thumbnail, type ThumbnailProps } from "./Thumbnail";
export { type ThemeContextProps, WithThemeContextProvider } from "./WithThemeContextProvider";
