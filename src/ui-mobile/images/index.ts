export { BrandDrawing } from "./BrandDrawing";
export { convertHexToRGBA, convertSvgPrimaryColorsToBrandColor } from "./colours";
export { DuoToneImage, type DuoToneImageProps } from "./DuoToneImage";
export { Illustration, type IllustrationProps } from "./Illustration";
export { Image, type ImageProps } from "./Image";
export { safeSvg } from "./safeSvg";
