import { Pressable, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { readableText, type SxStyle, useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";

export interface TagProps {
  title?: string;
  isSelected?: boolean;
  /** Without it the tag only informs. */
  onSelect?: () => unknown;
  /** Lengths may be steps of the theme's scales; colour and corners give way while the tag is selected. */
  style?: SxStyle;
  variant?: "small" | "tiny" | (string & {});
}

const shape = { borderRadius: 4, padding: 2, paddingLeft: 3, paddingRight: 3, marginRight: 2 };

export function Tag({ title = "", isSelected = false, onSelect, style, variant = "small" }: TagProps) {
  const theme = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  const { sx } = useTheme();
  const frame = sx({
    ...shape,
    backgroundColor: theme[isDarkMode ? "color-basic-600" : "color-basic-400"],
    ...style,
    ...(isSelected && { backgroundColor: theme["color-basic-1000"], borderRadius: 8 }),
  });
  const background = String(frame.backgroundColor);
  const words = theme[isSelected ? "text-control-color" : "text-basic-color"];
  return (
    <Pressable
      role={onSelect ? "button" : undefined}
      aria-selected={isSelected}
      disabled={!onSelect}
      style={({ pressed }) => [styles.row, frame, pressed && styles.pressed]}
      onPress={() => onSelect?.()}
    >
      <Text
        category={variant === "tiny" ? "c1" : "s1"}
        style={[styles.title, { color: readableText(words, [background]) }]}
      >
        {title}
      </Text>
      {isSelected && (
        <StatusIcon
          name={iconConstants.check}
          color={theme["color-basic-100"]}
          style={sx({ height: "iconSize", marginLeft: 1 })}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: "100%", flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  pressed: { opacity: 0 },
  title: { textTransform: "capitalize", flexShrink: 1 },
});
