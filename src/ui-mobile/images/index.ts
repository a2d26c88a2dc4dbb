export { Avatar } from "./Avatar";
export { BrandDrawing } from "./BrandDrawing";
export { convertHexToRGBA, convertSvgPrimaryColorsToBrandColor } from "./colours";
export { DuoToneImage } from "./DuoToneImage";
export { Illustration, type IllustrationProps } from "./Illustration";
export { Image } from "./Image";
export { NetworkRound, useNetworkRound } from "./networkRound";
export { Picture, PictureBackground } from "./Picture";
