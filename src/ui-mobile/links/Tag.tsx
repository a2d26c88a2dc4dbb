import { Pressable, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { labelOn, type SxStyle, useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";

export interface TagProps {
  title?: string;
  isSelected?: boolean;
  /** Without this callback, the tag isn't a button. */
  onSelect?: () => unknown;
  /**
   * Lengths are steps of the theme's scales, so `margin: 2` isn't a margin of 2 points. A selected tag ignores
   * the background colour and the border radius.
   */
  style?: SxStyle;
  variant?: "small" | "tiny" | (string & {});
}

const shape = {
  borderRadius: 4,
  borderWidth: 1,
  padding: 2,
  paddingLeft: 3,
  paddingRight: 3,
  marginRight: 2,
};

export function Tag({ title = "", isSelected = false, onSelect, style, variant = "small" }: TagProps) {
  const theme = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  const { sx } = useTheme();
  const frame = sx({
    ...shape,
    // The border keeps the tag visible on a background of the same colour.
    borderColor: theme["color-basic-transparent-600"],
    backgroundColor: theme[isDarkMode ? "color-basic-600" : "color-basic-400"],
    ...style,
    ...(isSelected && { backgroundColor: theme["color-basic-1000"], borderRadius: 8 }),
  });
  const color = labelOn(theme, String(frame.backgroundColor));
  return (
    <Pressable
      role={onSelect ? "button" : undefined}
      aria-selected={isSelected}
      disabled={!onSelect}
      style={(state) => [styles.row, frame, feedbackOf(state)]}
      onPress={() => onSelect?.()}
    >
      <Text category={variant === "tiny" ? "c1" : "s1"} style={[styles.title, { color }]}>
        {title}
      </Text>
      {isSelected && (
        <StatusIcon
          name={iconConstants.check}
          color={color}
          style={sx({ height: "iconSize", marginLeft: 1 })}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: "100%", flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  title: { textTransform: "capitalize", flexShrink: 1 },
});
