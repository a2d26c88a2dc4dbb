export { type Assets, assets, Images } from "./assets";
export { hasIcon, IconFont, type IconFontProps } from "./IconFont";
export { IconPack, type IconPackProps, type IconStyle, IconsPack } from "./IconPack";
export { type IconKey, iconConstants } from "./iconConstants";
export { type Drawing, loadIllustrations, useDrawing, useIllustrations } from "./illustrations";
export { pictureSource, type SchoolPictureName } from "./schoolPictures";
