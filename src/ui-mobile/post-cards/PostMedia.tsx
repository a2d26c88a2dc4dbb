import { View } from "react-native";
import { usePictureGround } from "@/ui-mobile/product-cards";
import { lessonThumbnail } from "@/ui-mobile/sizes";
import { useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import type { PostCardProps } from "./postCard";

export function PostMedia(props: PostCardProps) {
  const { sx } = useTheme();
  const isDark = Boolean(useTavoroCtx().isDarkMode);
  return (
    <View style={sx({ paddingHorizontal: 4, paddingBottom: 2 })}>
      <Thumbnail
        // A picture keeps the colours of the colour mode in which it was first rendered. The key remounts it when the
        // mode changes.
        key={String(isDark)}
        title={props.mediaTitle ?? props.bodyTitle ?? ""}
        source={props.cardImage ?? undefined}
        width={props.bodyMediaWidth ?? lessonThumbnail.IMAGE_WIDTH}
        ratio="16:9"
        borderRadius="medium"
        borderWidth={1}
        bgColor={usePictureGround(props.defaultBackgroundImageColor)}
      />
    </View>
  );
}
