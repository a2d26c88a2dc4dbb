/*
 * Shows an error message beside an icon, or nothing if the text is empty, so callers can pass
 * their message without testing it first. The words take up the rest of the row, so a long message
 * wraps.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";

/** The error message of an answer. Screen readers announce it immediately. */
export const Problem = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) =>
  text ? (
    <View role="alert" accessibilityLiveRegion="assertive" style={[styles.row, style]}>
      <StatusIcon name={iconConstants.alertCircular} status="error" />
      <Text category="p2" status="error" style={styles.words}>
        {text.trim()}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  words: { flex: 1 },
});
