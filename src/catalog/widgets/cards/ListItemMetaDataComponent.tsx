/*
 * Picks one of three ways to draw the mark, in a fixed order: an SVG address, then a bitmap
 * address, then an icon name. If none of them applies, it renders nothing.
 */
import { hasIcon } from "@/assets";
import { SvgImage } from "@/platform/svg";
import { StatusIcon } from "@/ui-mobile/icons";
import { Image } from "@/ui-mobile/images";
import { categoryThumbnail } from "@/ui-mobile/sizes";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";

export interface PostMarkProps {
  postTypeIconName?: string | null;
  postTypeIconColor?: string;
  postTypeImgSrc?: string | null;
}

/** The icon of a post type: an SVG, a picture, or an icon from the app's own set. */
export function ListItemMetaDataComponent(props: PostMarkProps) {
  const { postTypeIconName: name, postTypeIconColor, postTypeImgSrc: address } = props;
  const { iconMethods } = useTavoroCtx();
  const plain = useKittenTheme()["background-basic-color-1"];
  const { ICON_SIZE: icon, IMAGE_SIZE: side } = categoryThumbnail;
  // Looks for the extension anywhere in the address, so `mark.svg?v=2` also counts.
  if (address?.includes(".svg")) return <SvgImage uri={address} width={icon} height={icon} />;
  if (address && /\.(jpe?g|png)/.test(address))
    return <Image source={{ uri: address }} style={{ width: side, height: side }} />;
  // Reached also when the address has another extension. The template's own `hasIcon` replaces the
  // app's check if there is one, and an unknown name is dropped here before it gets to
  // `StatusIcon`.
  if (!name || !(iconMethods?.hasIcon ?? hasIcon)(name)) return null;
  return <StatusIcon name={name} color={postTypeIconColor ?? plain} style={{ height: icon }} />;
}
