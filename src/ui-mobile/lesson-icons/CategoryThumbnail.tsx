/*
 * Draws a tile with a gradient behind a single picture, icon or letter. `pictureOf` makes the
 * choice from the address, the icon name and the title, and `Picture` renders it. If an image
 * fails to load, `onError` stores the failed request in the tile's state; the next render then
 * withholds the address, and the choice falls to the icon or the letter.
 */
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { hasIcon } from "@/assets";
import { SvgImage } from "@/platform/svg";
import { Icon } from "@/ui-mobile/icons";
import { useNetworkRound } from "@/ui-mobile/images";
import { categoryThumbnail } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { type ColorTheme, colorNamed, linearGradient, useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import { pickVisibleColor } from "./pickVisibleColor";
import { pictureOf, type TilePicture } from "./pictureOf";
import { type TileShape, useCorner } from "./useCorner";

export interface CategoryThumbnailProps {
  bgColor: readonly [string, string];
  categoryItem: { iconName?: string | null; title?: string | null };
  shape?: TileShape;
  thumbnailSize?: number;
  /** Size of an icon or an SVG image. */
  iconSize?: number;
  /** Size of a bitmap, which is clipped to the tile's shape. */
  imageSize?: number;
  /** A colour or a colour token. The default is a colour that is visible on the tile. */
  iconColor?: string;
  showBorder?: boolean;
  /** A colour or a colour token. */
  borderColor?: string;
  thumbnailImageSrc?: string | null;
  /** The gradient's direction, in degrees clockwise from upwards. */
  gradientStyles?: { angle?: number };
}

/**
 * Prefers the basic background colour, and keeps it if its contrast with both gradient colours is
 * at least 3. With contrasts of 5 and 2.1 the lower one counts, so the two others are compared
 * with it, and the most visible of the three wins.
 */
const signColor = (bgColor: readonly string[], colors: ColorTheme) =>
  pickVisibleColor(bgColor, colors["background-basic-color-1"], [
    colors["color-basic-100"],
    colors["color-basic-1100"],
  ]);

interface PictureProps {
  picture: TilePicture;
  iconSize: number;
  imageSize: number;
  /** Width and height of the tile. */
  side: number;
  color: string;
  onError: () => void;
}

/**
 * Only the two image kinds can report an error. The icon and the letter that replace a failed
 * image don't call `onError`, so the fallback ends there. `color` affects only the icon and the
 * letter.
 */
function Picture({ picture, iconSize, imageSize, side, color, onError }: PictureProps) {
  switch (picture.kind) {
    case "svg":
      // An SVG image at least as large as the tile is marked as cropped: with a side of 40, a size
      // of 40 is, and 24 isn't.
      return (
        <SvgImage
          uri={picture.address}
          width={iconSize}
          height={iconSize}
          isCropped={iconSize >= side}
          onError={onError}
        />
      );
    case "bitmap":
      return (
        <Image
          source={{ uri: picture.address }}
          style={{ width: imageSize, height: imageSize }}
          onError={onError}
        />
      );
    case "glyph":
      return <Icon name={picture.name} style={{ height: iconSize, tintColor: color }} />;
    case "letter":
      return (
        <Text category="h6" style={{ color }}>
          {picture.letter}
        </Text>
      );
  }
}

/** The small tile of a category, a kind of post or a community. */
export function CategoryThumbnail(props: CategoryThumbnailProps) {
  const { bgColor, categoryItem, thumbnailImageSrc } = props;
  const { thumbnailSize: side = categoryThumbnail.THUMBNAIL_SIZE, gradientStyles } = props;
  const { iconColor, borderColor = "color-primary-400" } = props;
  const colors = useKittenTheme();
  const { iconMethods } = useTavoroCtx();
  // Holds the request that failed, not just a flag, so a new address is tried without resetting
  // the state.
  const [missing, setMissing] = useState<string>();
  // Joins the network round and the address. When either changes, the text no longer equals
  // `missing`, and the image gets another attempt.
  const asked = `${useNetworkRound()} ${thumbnailImageSrc}`;
  // Before the first failure `missing` is undefined, which never equals a text, so the address is
  // passed on.
  const address = asked === missing ? undefined : thumbnailImageSrc;
  return (
    <View
      style={[
        styles.tile,
        { width: side, height: side, borderRadius: useCorner(props.shape) },
        linearGradient(`${gradientStyles?.angle ?? 180}deg`, bgColor),
        props.showBorder && { borderWidth: 1, borderColor: colorNamed(colors, borderColor) ?? borderColor },
      ]}
    >
      <Picture
        picture={pictureOf({ ...categoryItem, address }, iconMethods?.hasIcon ?? hasIcon)}
        iconSize={props.iconSize ?? categoryThumbnail.ICON_SIZE}
        imageSize={props.imageSize ?? categoryThumbnail.IMAGE_SIZE}
        side={side}
        color={iconColor ? (colorNamed(colors, iconColor) ?? iconColor) : signColor(bgColor, colors)}
        onError={() => setMissing(asked)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignSelf: "center", alignItems: "center", justifyContent: "center", overflow: "hidden" },
});
