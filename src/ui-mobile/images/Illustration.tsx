/*
 * Lays out a page with a scrolling part for the drawing, title and message, and with buttons
 * either inside that part or in a bar below it. The page's measured height flows back through
 * state: the first render uses the full drawing size, and `onLayout` then decides whether to halve
 * it. The button props are only collected here and passed on to the component that `variant`
 * selects.
 */
import { useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { Drawing } from "@/assets";
import { illustrationSize } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { BrandDrawing } from "./BrandDrawing";
import { ActionFoot, type IllustrationActionsProps, InlineAction } from "./IllustrationActions";

export interface IllustrationProps extends IllustrationActionsProps {
  /** The default is the illustration for empty lists. */
  svg?: Drawing;
  /**
   * An empty title or message renders nothing, just like a missing one.
   */
  title?: string;
  message?: string;
  /** Style of the scrolling content. */
  style?: StyleProp<ViewStyle>;
  /**
   * "inline" puts one button into the scrolling content, while "actionBar" puts a bar below it
   * that stays in place during scrolling.
   */
  variant?: "inline" | "actionBar";
  /**
   * Without this flag, neither variant shows a button, even if texts and actions are given.
   */
  showAction?: boolean;
  hideHead?: boolean;
  hideBody?: boolean;
}

/**
 * If the page's height is less than this, the illustration is shown at half its normal size, so that the button stays
 * visible.
 */
const ROOM_FOR_ALL = 520;

/** An empty or error state with an illustration, a message and buttons. */
export function Illustration(props: IllustrationProps) {
  const {
    svg,
    title,
    message,
    style,
    variant = "inline",
    showAction,
    hideHead,
    hideBody,
    ...actions
  } = props;
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  const heading = useTheme().sx({ marginVertical: 1 });
  const [isLow, setLow] = useState(false);
  // Only pages with an action shrink their drawing: at a height of 519 the scale is 0.5 with
  // `showAction` and 1 without it. At 520 it is 1 in both cases.
  const scale = isLow && showAction ? 0.5 : 1;

  return (
    <View
      style={[styles.page, { backgroundColor }]}
      onLayout={({ nativeEvent }) => setLow(nativeEvent.layout.height < ROOM_FOR_ALL)}
    >
      <ScrollView contentContainerStyle={style}>
        <View style={styles.drawing}>
          <BrandDrawing
            svg={svg || "emptyFeed"}
            width={illustrationSize.WIDTH * scale}
            height={illustrationSize.HEIGHT * scale}
          />
        </View>
        <View style={styles.words}>
          {!hideHead && title ? (
            <Text category="h5" style={[styles.text, heading]}>
              {title}
            </Text>
          ) : null}
          {!hideBody && message ? <Text style={[styles.text, heading]}>{message}</Text> : null}
        </View>
        {variant === "inline" && showAction && <InlineAction {...actions} />}
      </ScrollView>
      {variant === "actionBar" && showAction && <ActionFoot {...actions} />}
    </View>
  );
}

/**
 * With `flex: 1`, a parent of fixed height determines the measured height. If the drawing
 * determined it, halving the drawing could switch the scale back.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: "stretch" },
  drawing: { alignItems: "center", justifyContent: "center" },
  words: { width: "70%", alignSelf: "center", alignItems: "center", justifyContent: "space-around" },
  text: { textAlign: "center" },
});
