/*
 * Renders the text of a card: an optional title with a reserved height, then the description or
 * its substitute.
 */
import type { ReactNode } from "react";
import { PixelRatio, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { PostCardProps } from "./postCard";

type Shown = Pick<PostCardProps, "bodyTitle" | "bodyTitleNumberOfLines" | "bodyDescription">;

export interface PostBodyProps extends Shown {
  descriptionLines?: number;
  /** Shown if the description is blank. */
  instead?: ReactNode;
  paddingBottom: number;
}

/**
 * React Native scales a text's line height with the user's font size, but not its `minHeight`, so
 * `linesOf` applies the scale itself: two lines at a scale of 1.5 reserve 24 × 1.5 × 2 = 72.
 */
const TITLE_LINE = 24;

/** A short title takes up as many lines as a long one, so that neighbouring cards are aligned. */
const linesOf = (count: number) => ({
  lineHeight: TITLE_LINE,
  minHeight: TITLE_LINE * PixelRatio.getFontScale() * count,
});

/**
 * An empty title reserves no space, and a description of spaces counts as blank.
 */
export function PostBody(props: PostBodyProps) {
  const { bodyTitle, bodyDescription, descriptionLines = 2, instead, paddingBottom } = props;
  const { sx } = useTheme();
  // In React Native, zero lines would mean no limit, so the count is at least one.
  const titleLines = Math.max(1, props.bodyTitleNumberOfLines ?? 1);
  return (
    <View style={sx({ paddingHorizontal: 4, paddingBottom })}>
      {bodyTitle ? (
        <Text category="h6" numberOfLines={titleLines} style={linesOf(titleLines)}>
          {bodyTitle}
        </Text>
      ) : null}
      {bodyDescription?.trim() ? (
        <Text category="p1" numberOfLines={descriptionLines} style={sx({ paddingTop: 2 })}>
          {bodyDescription}
        </Text>
      ) : (
        instead
      )}
    </View>
  );
}
