/*
 * Shows post types in two groups: a centred row of featured tiles and a strip with the others. The
 * ids in the template decide which types are featured and which are left out, and the remaining
 * ones are filtered by content type as well. Both kinds of tiles get their press handler from
 * `open`, which passes the id and content type to the callbacks.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { PostContentTypes, widgetActionTypes } from "@/core/enums";
import { SvgImage } from "@/platform/svg";
import { Loading } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { categoryThumbnail, moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme, useWidgetOf, validateImgIsSvgFromat } from "@/ui-mobile/theme";
import type { NewsfeedPostType } from "../../models/posts";
import { ThumbnailCard } from "../cards/ThumbnailCard";
import type { PostTypesWidgetProps } from "./PostTypesWidget";
import { Strip } from "./Strip";

interface TileProps {
  kind: NewsfeedPostType;
  onPress: () => unknown;
}

/**
 * Only an SVG address is shown as an image. Without one, the first letter of the name takes its
 * place. Spreading the string splits it by code points, so a first character such as an emoji
 * isn't cut in half, and an empty name gives "".
 */
function FeaturedTile({ kind: { typeName, postTypeImgSrc: address }, onPress }: TileProps) {
  const { sx, theme } = useTheme();
  const borderColor = useKittenTheme()["color-primary-400"];
  const side = theme.sizes[7] as number;
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={(state) => [styles.featured, feedbackOf(state)]}
    >
      <View style={[styles.box, sx({ paddingVertical: 3, borderRadius: 4 }), { borderColor }]}>
        {address && validateImgIsSvgFromat(address) ? (
          <SvgImage uri={address} width={side} height={side} />
        ) : (
          <Text category="h2">{[...typeName][0] ?? ""}</Text>
        )}
      </View>
      <Text category="c1" numberOfLines={1} style={sx({ marginTop: 1 })}>
        {typeName.toUpperCase()}
      </Text>
    </Pressable>
  );
}

function KindTile({ kind, onPress }: TileProps) {
  const colors = useKittenTheme();
  const { THUMBNAIL_SIZE: side } = categoryThumbnail;
  // A tile without an image gets a different background. `bgColor` takes two colours, and passing
  // the same one twice gives an even ground.
  const ground = colors[kind.postTypeImgSrc ? "background-basic-color-1" : "background-basic-color-4"];
  return (
    <ThumbnailCard
      title={kind.typeName}
      iconName={kind.iconName}
      thumbnailImageSrc={kind.postTypeImgSrc}
      shape="Rounded"
      thumbnailSize={side}
      iconSize={side}
      bgColor={[ground, ground]}
      onHandleThumbnail={onPress}
    />
  );
}

/**
 * Shows two post types above the others. The school's template selects them with the entries `qod` and `cod`.
 * Articles and the hall of fame are left out.
 */
export function OmbrexaPostTypesWidget({ data, callbacks }: PostTypesWidgetProps) {
  // These hooks have to stay above the early returns below, because React requires the same hooks
  // in the same order at each render.
  const { postTypeId: cod } = useWidgetOf("cod");
  const { postTypeId: qod } = useWidgetOf("qod");
  const { postTypeId: article } = useWidgetOf("article");
  const { postTypeId: hallOfFame } = useWidgetOf("hallOfFame");
  if (data.isLoading) return <Loading size="small" status="primary" />;
  const kinds = data.postTypesData;
  if (!kinds.length) return null;
  // The featured ids are in this list too, so that a type doesn't appear in both groups.
  const apart = [qod, cod, article, hallOfFame];
  // The tiles follow the order of `kinds`, whichever of `qod` and `cod` comes first there.
  const featured = kinds.filter(({ id }) => id === qod || id === cod);
  // With the ids 1 to 4, `qod` 2 and `article` 3, the featured row gets 2 and the strip gets 1 and
  // 4, unless one of those is a promo.
  const others = kinds.filter(
    ({ id, contentType }) => contentType !== PostContentTypes.PROMO && !apart.includes(id),
  );
  // Takes the post type first and returns the handler, so both groups can create one for each
  // tile. `callbacks` is optional, and without it a press does nothing.
  const open =
    ({ id, contentType }: NewsfeedPostType) =>
    () =>
      callbacks?.onPress(widgetActionTypes.NAVIGATE_ACTION, { id, contentType });
  return (
    <View>
      <View style={styles.row}>
        {featured.map((kind) => (
          <FeaturedTile key={kind.id} kind={kind} onPress={open(kind)} />
        ))}
      </View>
      <Strip>
        {others.map((kind) => (
          <KindTile key={kind.id} kind={kind} onPress={open(kind)} />
        ))}
      </Strip>
    </View>
  );
}

/**
 * `flexShrink` lets the featured tiles become narrower when the row is too small for both with
 * their wide padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly", paddingVertical: 8 },
  featured: { alignItems: "center", flexShrink: 1 },
  box: { alignItems: "center", borderWidth: 1, paddingHorizontal: moderateScale(52) },
});
