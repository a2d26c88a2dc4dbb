import { CategoryThumbnail, getPostTypeItemRenderer } from "@/ui-mobile/lesson-icons";
import { titleCard } from "@/ui-mobile/sizes";
import { colorNamed, useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface PostTileProps {
  title?: string;
  iconName?: string | null;
  image?: string | null;
  /** Determines the tile's colours. */
  contentType?: string;
  /** A colour token that overrides the colours of the content type. */
  colorToken?: string;
  size: number;
}

/** A round tile with the icon or the picture of a post type or a community. */
export function PostTile({ title = "", iconName, image, contentType, colorToken, size }: PostTileProps) {
  const colors = useKittenTheme();
  const { theme } = useTheme();
  const own = colorNamed(colors, colorToken);
  return (
    <CategoryThumbnail
      shape="Circle"
      thumbnailSize={size}
      iconSize={theme.sizes[2]}
      imageSize={titleCard.THUMBNAIL_IMAGE_SIZE}
      thumbnailImageSrc={image ?? undefined}
      categoryItem={{ iconName: iconName ?? "", title }}
      bgColor={own ? [own, own] : getPostTypeItemRenderer(contentType, colors).bgColor}
    />
  );
}
