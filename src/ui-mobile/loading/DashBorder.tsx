/*
 * Draws a dashed line from small views spread evenly over the full width, in a colour of the
 * theme.
 */
import { StyleSheet, View } from "react-native";
import { useKittenTheme } from "@/ui-mobile/theme";

/**
 * The number of dashes is fixed, so a wider parent gets wider gaps and not more dashes.
 */
const dashes = Array.from({ length: 13 }, (_, position) => position);

export function DashBorder() {
  const borderBottomColor = useKittenTheme()["color-basic-transparent-600"];
  return (
    <View aria-hidden style={styles.row}>
      {dashes.map((position) => (
        <View key={position} style={[styles.dash, { borderBottomColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-around",
    marginVertical: 10,
    elevation: 2,
  },
  dash: { width: 10, height: 2, borderBottomWidth: 1 },
});
