/*
 * Puts a picture and a column of texts side by side in a `CardBase`. `cardSize` selects an entry
 * of `layouts`, which supplies the line limits, text categories and picture width that the caller
 * doesn't override. The percentage then decides whether the column continues with the description,
 * the progress bar or both.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardBase, type CardBaseProps } from "@/ui-mobile/cards";
import { ProgressBar } from "@/ui-mobile/loading";
import { moderateScale, wideCardLessonThumbnail } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { Thumbnail, type ThumbnailProps } from "@/ui-mobile/thumbnails";
import { Content, type ContentSource } from "./Content";
import { usePictureGround } from "./usePictureGround";

export interface WideMediumCardProps
  extends Pick<CardBaseProps, "appearance" | "containerStyle" | "onPress"> {
  title?: string;
  /**
   * A string gets the hint look and the layout's line limit. A function is called by `Content` and
   * its result is rendered as it is, without either.
   */
  description?: ContentSource;
  image?: string | null;
  /** Text in place of a missing picture. */
  thumbnailTitle?: string;
  defaultBackgroundImageColor?: ThumbnailProps["bgColor"];
  /** From 0 to 100. Above 0, the progress bar replaces the description. */
  progressBarPercentage?: number;
  /**
   * Shown with the bar and also used as its name. If it is missing or empty, the card's title
   * names the bar.
   */
  progressBarSupportText?: string;
  /** Every value except "small" gives the large layout. "medium" only adds some space above the title. */
  cardSize?: "small" | "medium" | (string & {});
  style?: StyleProp<ViewStyle>;
  thumbnailWidth?: number;
  thumbnailAspectRatio?: ThumbnailProps["ratio"];
  /**
   * Overrides the limit for the title only; the description keeps the layout's `lines`.
   */
  numberOfLinesInTitle?: number;
}

/**
 * `lines` limits both the title and the description, and `width` applies if no `thumbnailWidth` is
 * given. `progressMargin` goes through `sx`, so it isn't a plain length.
 */
const layouts = {
  small: {
    lines: 1,
    support: "left",
    progressMargin: 1,
    title: "p1",
    width: wideCardLessonThumbnail.IMAGE_WIDTH_SMALL,
  },
  large: {
    lines: 2,
    support: "bottom",
    progressMargin: 2,
    title: "h6",
    width: wideCardLessonThumbnail.IMAGE_WIDTH_LARGE,
  },
} as const;

/** A card with a picture on the left, and a title with the description or the learner's progress on the right. */
export function WideMediumCard(props: WideMediumCardProps) {
  const { title, description, cardSize, thumbnailWidth, progressBarPercentage } = props;
  const { sx } = useTheme();
  const layout = layouts[cardSize === "small" ? "small" : "large"];
  // 0 counts as progress here, although the description's own check treats it like a missing
  // value. So `undefined` shows only the description, 0 shows the description with an empty bar
  // below it, and 40 shows only the bar.
  const hasProgress = progressBarPercentage !== undefined && progressBarPercentage !== null;
  // `usePictureGround` is called inside this JSX. As a hook it must run on every render, so the
  // picture can't be made conditional without moving that call above the `return`.
  return (
    <CardBase
      appearance={props.appearance}
      containerStyle={props.containerStyle}
      style={props.style}
      onPress={props.onPress}
    >
      <View style={[styles.row, sx({ borderRadius: 4 })]}>
        <View style={{ width: thumbnailWidth ?? layout.width }}>
          <Thumbnail
            source={props.image ?? ""}
            title={props.thumbnailTitle ?? ""}
            thumbnailDefaultTextCount={2}
            width={thumbnailWidth ? moderateScale(thumbnailWidth) : layout.width}
            ratio={props.thumbnailAspectRatio ?? "1:1"}
            bgColor={usePictureGround(props.defaultBackgroundImageColor)}
            borderRadius="small"
            borderWidth={1}
          />
        </View>
        <View style={[styles.texts, sx({ marginLeft: 3, paddingTop: cardSize === "medium" ? 1 : 0 })]}>
          <Text
            category={layout.title}
            numberOfLines={props.numberOfLinesInTitle ?? layout.lines}
            style={styles.besidePicture}
          >
            {title}
          </Text>
          {!progressBarPercentage && (
            <Content
              from={description}
              category="p2"
              appearance="hint"
              numberOfLines={layout.lines}
              style={[styles.besidePicture, sx({ marginTop: 1 })]}
            />
          )}
          {hasProgress && (
            <ProgressBar
              percentage={progressBarPercentage}
              name={props.progressBarSupportText || title}
              supportText={props.progressBarSupportText}
              supportTextAlignment={layout.support}
              style={sx({ marginTop: layout.progressMargin })}
            />
          )}
        </View>
      </View>
    </CardBase>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so a long title wraps or is cut
 * inside the column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  // Keeps the texts next to the picture. By default, a text in a right-to-left script would be aligned to the right.
  besidePicture: { textAlign: "left" },
  texts: { flex: 1, flexWrap: "nowrap" },
});
