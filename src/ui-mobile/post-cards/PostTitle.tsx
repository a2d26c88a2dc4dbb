import { StyleSheet, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface PostTitleProps {
  title?: string;
  subtitle?: string | null;
  numberOfLines?: number;
}

/** The title in a post card's header, followed by a dot and a less prominent subtitle. */
export function PostTitle({ title, subtitle, numberOfLines = 1 }: PostTitleProps) {
  const { sx } = useTheme();
  const color = useKittenTheme()["text-hint-color"];
  const name = (
    <Text category="s1" numberOfLines={numberOfLines} style={styles.title}>
      {title}
    </Text>
  );
  if (!subtitle) return name;
  return (
    <View style={styles.row}>
      {name}
      <View style={[styles.dot, sx({ size: "inset", margin: 1 }), { backgroundColor: color }]} />
      <Text category="s2" numberOfLines={1} style={[styles.subtitle, { color }]}>
        {subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  // Keeps the title next to the picture. By default, a title in a right-to-left script would be aligned to the right.
  title: { flexShrink: 1, textAlign: "left" },
  // If space is short, the title is cut off first.
  subtitle: { flexShrink: 0, maxWidth: "50%" },
  dot: { borderRadius: 10 },
});
