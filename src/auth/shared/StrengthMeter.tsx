import { StyleSheet, View } from "react-native";
import { type ColorToken, useKittenTheme } from "@/ui-mobile/theme";
import type { PasswordStrength } from "../checks/emailAuthHelpers";

/** A bar that is not reached. On some grounds it would not be seen. */
const EMPTY = "background-basic-color-3";

function Bar({ token }: { token: ColorToken }) {
  const theme = useKittenTheme();
  const outline = { borderWidth: 1, borderColor: theme["border-basic-color-5"] };
  return <View style={[styles.bar, { backgroundColor: theme[token] }, token === EMPTY && outline]} />;
}

/** How strong a password is, at a glance; the caption of its field says it in words. */
export const StrengthMeter = ({ rating }: { rating: PasswordStrength }) => (
  <View aria-hidden style={styles.row}>
    <Bar token={rating.weakColor} />
    <Bar token={rating.moderateColor} />
    <Bar token={rating.strongColor} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 6, marginTop: 6 },
  bar: { width: 48, height: 4, borderRadius: 2 },
});
