import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { CardBase } from "@/ui-mobile/cards";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { mediaCardThumbnailWidth } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { type SxStyle, useTheme } from "@/ui-mobile/theme";
import { Thumbnail, type ThumbnailProps } from "@/ui-mobile/thumbnails";
import { Content, type ContentSource } from "./Content";
import { usePictureGround } from "./usePictureGround";

export interface MediaCardProps {
  title?: string;
  caption?: string;
  image?: string | null;
  width?: number;
  /** Width from which the picture's height is calculated. It is needed for a card that is as wide as its container. */
  thumbnailWidth?: number;
  /** Text at the bottom of the card, beside the action. */
  actionBarText?: ContentSource | null;
  onCardPress?: () => unknown;
  onActionButtonPress?: () => unknown;
  /** Whether the card shows its title and caption. */
  body?: boolean;
  actionBar?: boolean;
  hideIcon?: boolean;
  iconName?: IconName;
  /** Style of the box around the picture. */
  thumbnailStyle?: StyleProp<ViewStyle>;
  thumbnailRadius?: ThumbnailProps["borderRadius"];
  borderWidth?: number;
  borderBottomWidth?: number;
  defaultBackgroundImageColor?: ThumbnailProps["bgColor"];
  style?: StyleProp<ViewStyle>;
  containerStyle?: SxStyle;
  customContainerStyles?: SxStyle;
}

const TITLE_HEIGHT = 60;

function Titles({ title, caption }: Pick<MediaCardProps, "title" | "caption">) {
  const { sx } = useTheme();
  return (
    <>
      <View style={[styles.title, sx({ marginVertical: 2 })]}>
        <Text category="h6" numberOfLines={2}>
          {title}
        </Text>
      </View>
      <Content from={caption} category="p2" numberOfLines={1} style={styles.caption} />
    </>
  );
}

function Foot(props: MediaCardProps) {
  const { title, actionBarText, hideIcon = false, iconName = iconConstants.playCircle } = props;
  const { sx } = useTheme();
  return (
    <View style={[styles.foot, sx({ marginTop: 1, minHeight: 3 })]}>
      <View style={{ width: hideIcon ? "100%" : "80%" }}>
        <Content from={actionBarText} category="c1" numberOfLines={1} />
      </View>
      {!hideIcon && (
        <TopNavigationAction
          accessibilityLabel={title}
          icon={(offered) => <StatusIcon {...offered} name={iconName} />}
          onPress={() => props.onActionButtonPress?.()}
        />
      )}
    </View>
  );
}

/** A card with a picture at the top, and a title, a caption and an action below the picture. */
export function MediaCard(props: MediaCardProps) {
  const { width, body = true, actionBar = true, thumbnailRadius = "small" } = props;
  const { sx } = useTheme();
  return (
    <CardBase
      onPress={props.onCardPress}
      style={[styles.card, props.style ?? styles.flush]}
      containerStyle={{ ...props.containerStyle, width, ...props.customContainerStyles }}
    >
      <View style={props.thumbnailStyle ?? sx({ paddingTop: 3, paddingHorizontal: 3 })}>
        <Thumbnail
          source={props.image ?? undefined}
          title={props.title}
          width={width ?? props.thumbnailWidth ?? mediaCardThumbnailWidth.SMALL}
          ratio="16:9"
          borderRadius={thumbnailRadius}
          borderWidth={props.borderWidth ?? 0}
          borderBottomWidth={props.borderBottomWidth ?? 0}
          bgColor={usePictureGround(props.defaultBackgroundImageColor)}
        />
      </View>
      <View style={sx({ paddingHorizontal: 3, paddingBottom: 2 })}>
        {body && <Titles title={props.title} caption={props.caption} />}
        {actionBar && <Foot {...props} />}
      </View>
    </CardBase>
  );
}

const styles = StyleSheet.create({
  // In dark mode, `CardBase` doesn't clip its content, so the card does this itself.
  card: { overflow: "hidden" },
  flush: { padding: 0 },
  title: { minHeight: TITLE_HEIGHT },
  caption: { textTransform: "capitalize" },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
