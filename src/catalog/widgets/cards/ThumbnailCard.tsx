import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CategoryThumbnail, type CategoryThumbnailProps, useCorner } from "@/ui-mobile/lesson-icons";
import { feedbackOf } from "@/ui-mobile/press";
import { categoryThumbnail } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

type Look = Pick<
  CategoryThumbnailProps,
  "thumbnailImageSrc" | "thumbnailSize" | "iconSize" | "iconColor" | "shape" | "gradientStyles"
>;

export interface ThumbnailCardProps extends Look {
  title?: string | null;
  iconName?: string | null;
  bgColor?: readonly [string, string];
  /** Marks the tile as selected. */
  showBorder?: boolean;
  disabled?: boolean;
  onHandleThumbnail?: () => unknown;
}

/** The title can be wider than the tile by this amount. */
const ROOM = 16;

function useFrame({ showBorder, shape }: ThumbnailCardProps) {
  const colors = useKittenTheme();
  // The background lies behind the picture and the title. A round background would cut through the title.
  const ground = shape === "Circle" ? undefined : colors["background-basic-color-1"];
  return {
    borderRadius: useCorner(shape),
    borderWidth: 1,
    borderColor: showBorder ? colors["color-primary-500"] : "transparent",
    backgroundColor: showBorder ? colors["color-primary-transparent-100"] : ground,
  };
}

/** A tile with its title below, for a post type, a category or the QR code scanner. */
export const ThumbnailCard = memo((props: ThumbnailCardProps) => {
  const { title, iconName, bgColor, showBorder, disabled, onHandleThumbnail, ...look } = props;
  const { thumbnailSize = categoryThumbnail.THUMBNAIL_SIZE } = look;
  const grey = useKittenTheme()["color-basic-400"];
  return (
    <View style={useFrame(props)}>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={() => onHandleThumbnail?.()}
        style={(state) => [styles.tile, feedbackOf(state)]}
      >
        <CategoryThumbnail {...look} bgColor={bgColor ?? [grey, grey]} categoryItem={{ iconName, title }} />
        <Text category="c1" numberOfLines={2} style={[styles.title, { width: thumbnailSize + ROOM }]}>
          {title}
        </Text>
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { alignItems: "center", gap: 4, padding: 4 },
  title: { textAlign: "center" },
});
