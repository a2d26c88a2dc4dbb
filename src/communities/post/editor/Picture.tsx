/*
 * Draws a pressable picture 144 units wide: the thumbnail of `url`, or a bordered box with an icon
 * while `url` is null or empty. Both cases sit in the same `Pressable`, so a press calls `onPress`
 * whether or not there is a picture.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";

/**
 * Shared by both cases, so the width doesn't jump when a picture arrives. The placeholder is 144 *
 * 9 / 16 = 81 high.
 */
const PICTURE_WIDTH = 144;

/** Featured image of a post, or a placeholder. */
export function Picture({ url, onPress }: { url: string | null; onPress: () => void }) {
  const { t } = useTranslation("community");
  const colors = useKittenTheme();
  return (
    <Pressable role="button" accessibilityLabel={t("featuredImage")} onPress={onPress}>
      {url ? (
        <View style={{ width: PICTURE_WIDTH }}>
          <Thumbnail source={url} width={PICTURE_WIDTH} borderRadius="small" />
        </View>
      ) : (
        <View style={[styles.noPicture, { borderColor: colors["border-field-color"] }]}>
          <Icon name={iconConstants.image} style={{ height: 24, tintColor: colors["text-hint-color"] }} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  noPicture: {
    width: PICTURE_WIDTH,
    aspectRatio: 16 / 9,
    borderWidth: 1,
    borderRadius: 5,
    alignItems: "center",
    justifyContent: "center",
  },
});
