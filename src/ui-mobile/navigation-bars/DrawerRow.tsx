/*
 * Provides the drawer's standard row and the parts it is made of. `DrawerRow` combines them for
 * the usual case of a visual and one line of text, while rows with other content, such as the dark
 * mode switch, put the same parts together themselves.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type IconName, iconNamed } from "@/assets";
import { Row, type RowProps } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface DrawerRowProps {
  text: string;
  /** The name of an icon, or an element. */
  visual: string | ReactNode;
  onPress: () => void;
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});

export function DrawerGlyph({ name, color }: { name: IconName; color?: string }) {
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

/**
 * `style` comes after the spread, so it replaces a `style` from the props, and the spacing stays
 * the same in all drawer rows.
 */
export function DrawerRowBody(props: RowProps) {
  const { sx } = useTheme();
  return <Row {...props} style={sx({ px: 4, py: 3, gap: 4 })} />;
}

export const DrawerWords = ({ children }: { children: string }) => (
  <Text category="s1" numberOfLines={1} style={styles.text}>
    {children}
  </Text>
);

export function DrawerRow({ text, visual, onPress }: DrawerRowProps) {
  // If `iconNamed` finds nothing for a name, the row still appears, with an empty space holder
  // before its text.
  const glyph = typeof visual === "string" && iconNamed(visual);
  return (
    <DrawerRowBody onPress={onPress}>
      <View aria-hidden>{typeof visual === "string" ? glyph && <DrawerGlyph name={glyph} /> : visual}</View>
      <DrawerWords>{text}</DrawerWords>
    </DrawerRowBody>
  );
}
