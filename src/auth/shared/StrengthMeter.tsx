import { StyleSheet, View } from "react-native";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { PasswordStrength } from "../checks/emailAuthHelpers";

/** How strong a password is, at a glance; the caption of its field says it in words. */
export function StrengthMeter({ rating }: { rating: PasswordStrength }) {
  const theme = useKittenTheme();
  const bars = [rating.weakColor, rating.moderateColor, rating.strongColor];
  return (
    <View aria-hidden style={styles.row}>
      {bars.map((color, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
        <View key={index} style={[styles.bar, { backgroundColor: theme[color] }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 6, marginTop: 6 },
  bar: { width: 48, height: 4, borderRadius: 2 },
});
