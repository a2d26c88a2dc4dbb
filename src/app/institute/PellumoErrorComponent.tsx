/*
 * Shows an error message in a translucent red strip with an icon. The alert role and the assertive
 * live region let screen readers announce it without waiting. An empty message would still draw
 * the strip, so the caller has to decide whether to render it.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { colors } from "./colors";

export interface SchoolConfigError {
  errorMsg: string;
}

export const PellumoErrorComponent = ({ schoolConfigError }: { schoolConfigError: SchoolConfigError }) => (
  <View role="alert" accessibilityLiveRegion="assertive" style={styles.strip}>
    <Icon name={iconConstants.closeCircle} style={styles.icon} />
    <Text category="c1" style={styles.text}>
      {schoolConfigError.errorMsg}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "rgba(255, 68, 35, 0.32)",
  },
  icon: { height: 20, tintColor: colors.textWhite },
  text: { flex: 1, color: colors.textWhite },
});
