export { assets, Images } from "./assets";
export { hasIcon, IconFont, type IconName, iconNamed } from "./IconFont";
export { IconPack, type IconStyle, IconsPack } from "./IconPack";
export { type IconKey, iconConstants } from "./iconConstants";
export { type Drawing, loadIllustrations, useDrawing, useIllustrations } from "./illustrations";
export { pictureSource } from "./schoolPictures";
