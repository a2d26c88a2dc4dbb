/*
 * Draws a titled list in which each point has either an icon or a number beside its text.
 */
import { StyleSheet, View } from "react-native";
import { type IconKey, iconConstants } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Heading } from "./Heading";

interface PointListProps {
  title: string;
  /**
   * `value` replaces the icon. It is compared with undefined, so 0 is shown as a number too. The
   * texts must differ within a list, because they serve as React keys.
   */
  points: readonly { text: string; icon?: IconKey; value?: number }[];
  isIconAtEnd?: boolean;
}

export function PointList({ title, points, isIconAtEnd }: PointListProps) {
  const color = useKittenTheme()["text-basic-color"];
  return (
    <View style={styles.list}>
      <Heading isSmall text={title} />
      {points.map(({ text, icon = "checkCircle", value }) => (
        <View key={text} style={[styles.row, isIconAtEnd && styles.reversed]}>
          {value === undefined && <StatusIcon name={iconConstants[icon]} color={color} />}
          <Text category="p1" style={styles.text}>
            {text}
          </Text>
          {value !== undefined && <Text category="s1">{value}</Text>}
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes all the free width, which pushes a number to the far edge of the row.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  reversed: { flexDirection: "row-reverse" },
  text: { flex: 1 },
});
