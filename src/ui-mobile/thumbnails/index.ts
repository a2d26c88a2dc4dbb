export { BackgroundThumbnail, type BackgroundThumbnailProps } from "./BackgroundThumbnail";
export { type ColorPair, usePictureHeight } from "./frame";
export { Thumbnail, type ThumbnailProps } from "./Thumbnail";
export { WithThemeContextProvider } from "./WithThemeContextProvider";
