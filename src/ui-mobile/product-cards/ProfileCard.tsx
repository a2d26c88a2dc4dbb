import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardBase, type CardBaseProps } from "@/ui-mobile/cards";
import { Divider, type DividerProps } from "@/ui-mobile/loading";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail, type ThumbnailProps } from "@/ui-mobile/thumbnails";
import { Content, type ContentSource } from "./Content";
import { usePictureGround } from "./usePictureGround";

export interface ProfileCardProps extends Pick<CardBaseProps, "appearance" | "containerStyle" | "onPress"> {
  title?: ContentSource;
  subtitle?: ContentSource;
  /** Text in place of a missing picture, if `title` isn't a text. */
  thumbnailTitle?: string;
  /** A text below the name and the role. It is only shown on large cards. */
  bodyText?: string;
  imageSource?: string | null;
  /** Every value except "large-card" gives the small card. */
  cardType?: "large-card" | "small-card" | (string & {});
  removeMedia?: boolean;
  styleOptions?: {
    width?: number;
    mediaAspectRatio?: ThumbnailProps["ratio"];
    dividerType?: DividerProps["variant"];
  };
  width?: number;
  noOfLinesBodyText?: number;
  bgColor?: ThumbnailProps["bgColor"];
  renderNativeImage?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
}

const large = {
  minWidth: moderateScale(196),
  insets: { paddingHorizontal: 4, paddingTop: 5, paddingBottom: 4 },
  title: { category: "h6", numberOfLines: 2 },
  subtitle: { category: "s2", numberOfLines: 2 },
} as const;
const small = {
  minWidth: moderateScale(96),
  insets: { paddingHorizontal: 2, paddingTop: 2, paddingBottom: 0 },
  title: { category: "s2", numberOfLines: 1 },
  subtitle: { category: "c1", numberOfLines: 1 },
} as const;
const SMALL_WIDTH = moderateScale(112);

function Titles({ title, subtitle, layout }: ProfileCardProps & { layout: typeof large | typeof small }) {
  const { sx } = useTheme();
  const { "border-basic-color-1": borderColor, "text-2-color": color } = useKittenTheme();
  return (
    <View style={[styles.titles, { borderColor }, sx(layout.insets)]}>
      <Content from={title} {...layout.title} />
      <Content from={subtitle} {...layout.subtitle} style={[sx({ paddingTop: 1 }), { color }]} />
    </View>
  );
}

function Body({ bodyText, styleOptions, noOfLinesBodyText = 3 }: ProfileCardProps) {
  const { sx } = useTheme();
  return (
    <>
      <Divider variant={styleOptions?.dividerType} />
      <View style={sx({ paddingHorizontal: 4, paddingTop: 2 })}>
        {/* The padding isn't on the text itself, because browsers would show the beginning of the next line in it. */}
        <View style={sx({ padding: 2, paddingBottom: 4 })}>
          <Text category="p1" numberOfLines={noOfLinesBodyText}>
            {bodyText}
          </Text>
        </View>
      </View>
    </>
  );
}

/** A card for a person: a picture with the name, the role and a short text below. */
export function ProfileCard(props: ProfileCardProps) {
  const { title = "", subtitle = "", bodyText = "", cardType = "large-card", styleOptions = {} } = props;
  const { theme, sx } = useTheme();
  const ground = usePictureGround(props.bgColor);
  const isLarge = cardType === "large-card";
  const layout = isLarge ? large : small;
  const width = styleOptions.width ?? (isLarge ? (props.width ?? theme.card.minWidth) : SMALL_WIDTH);
  return (
    <CardBase
      appearance={props.appearance}
      onPress={props.onPress}
      style={[styles.card, sx({ paddingBottom: 4 }), props.contentStyle]}
      containerStyle={{ marginBottom: 2, width, minWidth: layout.minWidth, flex: 1, ...props.containerStyle }}
    >
      {!props.removeMedia && (
        <Thumbnail
          title={typeof title === "string" ? title : (props.thumbnailTitle ?? "")}
          source={props.imageSource ?? ""}
          width={width}
          ratio={styleOptions.mediaAspectRatio ?? "1:1"}
          bgColor={ground}
          renderNativeImage={props.renderNativeImage}
        />
      )}
      {Boolean(title || subtitle) && <Titles title={title} subtitle={subtitle} layout={layout} />}
      {isLarge && Boolean(bodyText) && <Body {...props} />}
    </CardBase>
  );
}

const styles = StyleSheet.create({
  // In dark mode, `CardBase` doesn't clip its content, so the card does this itself.
  card: { padding: 0, flex: 1, overflow: "hidden" },
  titles: { borderTopWidth: 1 },
});
