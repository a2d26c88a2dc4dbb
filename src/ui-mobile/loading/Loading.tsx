import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getMappedStatusForSpinner, type StatusInput, Text, type TextProps } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { BusySign } from "./BusySign";

export interface LoadingProps {
  status?: StatusInput;
  /** Overrides the colour of the status. */
  customColor?: string;
  /** A number is the diameter. "large" gives the large spinner, any other word the small one. */
  size?: number | "tiny" | "small" | "medium" | "large" | (string & {});
  animating?: boolean;
  message?: string;
  messageCategory?: TextProps["category"];
  /** Whether the spinner has the background colour of screens. This background hides the content behind the spinner. */
  useThemeBackground?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

const diameterOf = (size: LoadingProps["size"]): number | "small" | "large" => {
  if (typeof size === "number") return size;
  return size === "large" ? "large" : "small";
};

/**
 * A spinner that fills its container. It renders again whenever its parent does, so most places should use the memoised
 * `Loading`.
 */
export function PlainLoading(props: LoadingProps) {
  const { status, customColor, size, animating = true, message, messageCategory, style } = props;
  const { useThemeBackground, backgroundColor = "transparent" } = props;
  const theme = useKittenTheme();
  const { sx } = useTheme();
  const ground = useThemeBackground ? theme["background-basic-color-4"] : backgroundColor;
  return (
    <View style={[styles.area, style, { backgroundColor: ground }]}>
      <BusySign
        accessibilityLabel={message}
        animating={animating}
        size={diameterOf(size)}
        color={customColor || theme[getMappedStatusForSpinner(status)]}
      />
      {message ? (
        <Text
          allowFontScaling
          category={messageCategory}
          style={[styles.message, sx({ marginTop: 3, marginHorizontal: 4 })]}
        >
          {message}
        </Text>
      ) : null}
    </View>
  );
}

const compared = [
  ...(["message", "messageCategory", "animating", "size", "status"] as const),
  ...(["customColor", "useThemeBackground", "backgroundColor"] as const),
];

/**
 * Memoised `PlainLoading`, because its parent may be a list that renders often. Styles aren't compared, because callers
 * write them inline, which creates a new object for each render.
 */
export const Loading = memo(PlainLoading, (before, after) =>
  compared.every((name) => before[name] === after[name]),
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center", justifyContent: "center" },
  message: { textAlign: "center" },
});
