export { hasIcon, IconFont, type IconFontProps } from "./IconFont";
export { IconPack, type IconPackProps, type IconStyle, IconsPack } from "./IconPack";
export { type IconKey, iconConstants } from "./iconConstants";
export { ICON_FONT, loadIconFont, loadTextFonts } from "./loadFonts";
