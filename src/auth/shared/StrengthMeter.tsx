import { StyleSheet, View } from "react-native";
import { type ColorToken, useKittenTheme } from "@/ui-mobile/theme";
import type { PasswordStrength } from "../checks/emailAuthHelpers";

/**
 * The colour of an unfilled bar. The bar also gets an outline, because this colour is invisible on some
 * backgrounds.
 */
const EMPTY = "background-basic-color-3";

function Bar({ token }: { token: ColorToken }) {
  const theme = useKittenTheme();
  const outline = { borderWidth: 1, borderColor: theme["border-basic-color-5"] };
  return <View style={[styles.bar, { backgroundColor: theme[token] }, token === EMPTY && outline]} />;
}

/**
 * The strength of a password as three bars. It is hidden from screen readers, because the field's caption has
 * the same information.
 */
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
