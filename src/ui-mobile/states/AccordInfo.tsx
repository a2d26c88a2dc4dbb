/*
 * Shows a heading that toggles the content below it, with an arrow for the current state. The
 * component keeps that state itself, starts closed and doesn't report changes to its parent.
 */
import { type ReactNode, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface AccordInfoProps {
  heading: string;
  children?: ReactNode;
  /** Style of the heading's row. */
  style?: StyleProp<ViewStyle>;
}

/** A section that expands below its heading. */
export function AccordInfo({ heading, children, style }: AccordInfoProps) {
  const [isOpen, setOpen] = useState(false);
  const { theme } = useTheme();
  const color = useKittenTheme()["text-hint-color"];
  // The children are mounted only while the section is open, so any state inside them is lost when
  // it closes. The caller's `style` can override the row's layout, and the press feedback comes
  // last.
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={10}
        onPress={() => setOpen(!isOpen)}
        style={(state) => [styles.heading, style, feedbackOf(state)]}
      >
        <Text category="s1" style={[styles.words, { color }]}>
          {heading}
        </Text>
        <Icon
          name={isOpen ? iconConstants.up : iconConstants.down}
          style={{ height: theme.fontSizes[5], tintColor: color }}
        />
      </Pressable>
      {isOpen && <View style={{ marginTop: theme.space[3] }}>{children}</View>}
    </View>
  );
}

/**
 * `flexShrink` lets a long heading wrap, so that it doesn't push the arrow out of the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  words: { flexShrink: 1 },
});
