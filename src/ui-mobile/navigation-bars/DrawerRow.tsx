import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { feedbackOf, Text } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface DrawerRowProps {
  text: string;
  /** A glyph's name, or a drawn picture. */
  visual: string | ReactNode;
  onPress: () => void;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 48 },
  text: { flex: 1 },
});

export function DrawerGlyph({ name, color }: { name: string; color?: string }) {
  const colors = useKittenTheme();
  const { theme } = useTheme();
  return (
    <StatusIcon
      name={name}
      color={color ?? colors["background-alternative-color-1"]}
      style={{ height: theme.sizes[3] }}
    />
  );
}

export const useRowStyles = () => {
  const { sx } = useTheme();
  return {
    row: [styles.row, sx({ px: 4, py: 3, gap: 4 })],
    text: styles.text,
  };
};

/**
 * One line of the drawer: where it leads, behind a picture of it. The drawer is there from the start, so it does
 * without the kit's lists and all that those can show.
 */
export function DrawerRow({ text, visual, onPress }: DrawerRowProps) {
  const { row, text: textStyle } = useRowStyles();
  return (
    <Pressable role="button" onPress={onPress} style={(state) => [row, feedbackOf(state)]}>
      <View aria-hidden>{typeof visual === "string" ? <DrawerGlyph name={visual} /> : visual}</View>
      <Text category="s1" numberOfLines={1} style={textStyle}>
        {text}
      </Text>
    </Pressable>
  );
}
