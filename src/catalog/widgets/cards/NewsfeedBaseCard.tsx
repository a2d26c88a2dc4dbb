/*
 * Draws one set of card props in one of several layouts, so that callers can switch the look by a
 * string instead of choosing a component. `NewsfeedBaseCard` compares `cardType` with the known
 * types and passes the props to a small local component, or directly to `MediaCard`. Those
 * components translate the shared props into what the UI library's cards expect, such as `image`
 * into a thumbnail source or a cover. Nothing here holds state, and a press goes straight to the
 * caller's `onPress`.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { ListItemTypes } from "@/core/enums";
import { CardBase } from "@/ui-mobile/cards";
import { Image } from "@/ui-mobile/images";
import { ListItems } from "@/ui-mobile/lists";
import { CoverCard, MediaCard, WideCard } from "@/ui-mobile/product-cards";
import { lessonThumbnail, moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { CardTypes, type SxStyle, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { ListItemMetaDataComponent, type PostMarkProps } from "./ListItemMetaDataComponent";

export interface NewsfeedBaseCardProps extends PostMarkProps {
  title?: string;
  image?: string | null;
  description?: string;
  onPress?: () => unknown;
  cardType?: string;
  variant?: string;
  cardSize?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: SxStyle;
  width?: number;
}

const BANNER_HEIGHT = 81;

/** A picture with its title below. */
function Titled({ title = "", image, style, containerStyle, onPress }: NewsfeedBaseCardProps) {
  const { sx } = useTheme();
  // `containerStyle` is spread after `maxWidth`, so a caller can replace the limit of one
  // thumbnail width. In the `style` array the caller's entry also comes last and wins over
  // `styles.flush`.
  return (
    <CardBase
      onPress={onPress}
      style={[styles.flush, style]}
      containerStyle={{ maxWidth: lessonThumbnail.IMAGE_WIDTH, ...containerStyle }}
    >
      <Thumbnail source={image} title={title} width={lessonThumbnail.IMAGE_WIDTH} ratio="16:9" />
      <Text category="h6" numberOfLines={1} style={sx({ padding: 3 })}>
        {title}
      </Text>
    </CardBase>
  );
}

/**
 * Shows only the picture. The title isn't drawn, but it serves as the accessibility label, because
 * a screen reader would otherwise have no text for this button.
 */
function Banner({ title, image, onPress }: NewsfeedBaseCardProps) {
  const { theme } = useTheme();
  const borderColor = useKittenTheme()["border-basic-color-2"];
  const shape = { borderRadius: theme.radii.mediumComponent as number, borderWidth: 1, borderColor };
  // The arrow function keeps the press event from reaching `onPress` and allows for a missing
  // handler. A null `image` becomes undefined, since an image `uri` can't be null.
  return (
    <Pressable role="button" accessibilityLabel={title} onPress={() => onPress?.()}>
      <Image source={{ uri: image ?? undefined }} style={[styles.banner, shape]} />
    </Pressable>
  );
}

/**
 * Picks the props that `WideCard` gets, so `cardType`, `width` and the post's metadata aren't
 * forwarded. The title is passed twice, the second time for the thumbnail.
 */
function Wide(props: NewsfeedBaseCardProps) {
  const { title, image, description, cardSize, variant, style, containerStyle, onPress } = props;
  return (
    <WideCard
      {...{ title, image, description, cardSize, variant, style, containerStyle, onPress }}
      thumbnailTitle={title}
    />
  );
}

/**
 * `isLong` is taken out of the props first, so that the metadata component gets just the card's
 * own props. The long form shows this component and no divider, the short form a play icon that
 * reacts to the same `onPress` as the row.
 */
function Row({ isLong, ...props }: NewsfeedBaseCardProps & { isLong?: boolean }) {
  const { title = "", image, description, onPress } = props;
  const look = isLong
    ? {
        listItemType: ListItemTypes.THREE_LINE,
        supportedVisualType: "large-thumbnail",
        metaDataType: "component",
        metaDataOptions: { component: <ListItemMetaDataComponent {...props} /> },
        dividerOptions: { shouldNotHaveDivider: true },
      }
    : {
        listItemType: ListItemTypes.TWO_LINE,
        supportedVisualType: "avatar",
        metaDataType: "icon",
        metaDataOptions: { iconName: iconConstants.playCircle, onPress },
        justifyContentCenter: true,
      };
  return (
    <ListItems
      {...look}
      primaryText={title}
      secondaryText={description ?? ""}
      supportedVisualSource={image ?? undefined}
      onPress={onPress}
    />
  );
}

/**
 * Only the size "small" gives a width of 164 before scaling. Any other value, or none, gives 328.
 */
const Cover = ({ title, image, description, cardSize, style, onPress }: NewsfeedBaseCardProps) => (
  <CoverCard
    coverImgSrc={image}
    title={title}
    numberOfLinesInTitle={2}
    subtitle={description ?? ""}
    borderRadius="medium"
    width={moderateScale(cardSize === "small" ? 164 : 328)}
    style={style}
    onPress={onPress}
  />
);

/** A card for a post, or for a learner in the hall of fame. `cardType` selects the card's layout. */
export function NewsfeedBaseCard(props: NewsfeedBaseCardProps) {
  const { title, image, description, width, style, containerStyle, variant, onPress } = props;
  switch (props.cardType) {
    case CardTypes.wideCard:
      return <Wide {...props} />;
    case CardTypes.titleCard:
      return <Titled {...props} />;
    case CardTypes.threeLineListItem:
      return <Row {...props} isLong />;
    case CardTypes.twoLineListItem:
      return <Row {...props} />;
    case CardTypes.mediaCard:
      // The action bar appears only if there is a description; an empty text counts as none. The
      // bar and the card itself run the same `onPress`.
      return (
        <MediaCard
          {...{ title, image, width, style, containerStyle, variant }}
          actionBar={Boolean(description)}
          actionBarText={description}
          onCardPress={onPress}
          onActionButtonPress={onPress}
        />
      );
    case CardTypes.coverCard:
      return <Cover {...props} />;
    case CardTypes.banner:
      return <Banner {...props} />;
    default:
      // An unknown or missing `cardType` ends here. `variant` must stand after the spread,
      // otherwise the caller's variant would still apply.
      return <Wide {...props} variant={undefined} />;
  }
}

const styles = StyleSheet.create({
  flush: { padding: 0, overflow: "hidden" },
  banner: { width: "100%", height: BANNER_HEIGHT },
});
