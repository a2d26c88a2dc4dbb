/*
 * Draws the header image of a community with its logo, title, counts and short description on top.
 * The theme and the presence of an image together decide the colours: the background pair follows
 * the theme alone, the text colour depends on both. The text sits at the bottom of the picture,
 * and the description is left out when there is none.
 */
import { StyleSheet, View } from "react-native";
import { useAvailableWidth } from "@/ui-mobile/column";
import { CategoryThumbnail } from "@/ui-mobile/lesson-icons";
import { Text } from "@/ui-mobile/text";
import { type ColorToken, isPrimaryTurned, textOn, useKittenTheme } from "@/ui-mobile/theme";
import { BackgroundThumbnail } from "@/ui-mobile/thumbnails";
import type { CommunityDetails } from "../models";
import { useCounts } from "../parts/CommunityCounts";

/**
 * Black at half opacity halves the brightness of what lies under it, so a channel value of 200
 * shows as 100. It is passed twice because the tint is a pair of colours, and equal ends give an
 * even tint.
 */
const shade = "rgba(0, 0, 0, 0.5)";

export function CommunityBanner({ community }: { community: CommunityDetails }) {
  const colors = useKittenTheme();
  const width = useAvailableWidth();
  const { members, posts } = useCounts(community);
  const isTurned = isPrimaryTurned(colors);
  // Both ends of the background go through this check against the text colour. It serves only
  // themes where the primary colour is not turned; turned themes use the light shades 300 and 100
  // directly.
  const deepEnough = (token: ColorToken) => textOn(colors, token, [colors["text-control-color"]]);
  // Shades of the background that contrast with the text.
  const ground: [string, string] = isTurned
    ? [colors["color-primary-300"], colors["color-primary-100"]]
    : [deepEnough("color-primary-500"), deepEnough("color-primary-900")];
  // A turned theme without an image has a light background and needs the basic text colour. With
  // an image the dark tint applies, so the control colour is used in either theme.
  const color = isTurned && !community.image ? colors["text-basic-color"] : colors["text-control-color"];
  return (
    <BackgroundThumbnail
      disableActiveOpacity
      backgroundImgSrc={community.image}
      width={width}
      ratio="16:9"
      tintColor={community.image ? [shade, shade] : undefined}
      bgColor={ground}
    >
      <View style={styles.banner}>
        <View style={styles.row}>
          <CategoryThumbnail
            thumbnailImageSrc={community.logo}
            categoryItem={{ title: community.title }}
            bgColor={[colors["color-warning-500"], colors["color-warning-600"]]}
          />
          <View style={styles.words}>
            <Text category="h5" role="heading" numberOfLines={1} style={{ color }}>
              {community.title}
            </Text>
            <Text category="c1" style={{ color }}>{`${members}  ● ${posts}`}</Text>
          </View>
        </View>
        {community.shortDescription ? (
          <Text category="p2" numberOfLines={3} style={{ color }}>
            {community.shortDescription}
          </Text>
        ) : null}
      </View>
    </BackgroundThumbnail>
  );
}

const styles = StyleSheet.create({
  banner: { flex: 1, justifyContent: "flex-end", gap: 8, padding: 16 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  words: { flex: 1 },
});
