/*
 * Fills the page with a confirmation that names the connected institute. It has no button or
 * timer, so the parent decides how long it stays. The polite live region lets a screen reader
 * finish its current speech before it announces the text.
 */
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import type { SchoolConfiguration } from "@/core/config";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";

export const Welcome = ({ configuration }: { configuration: SchoolConfiguration }) => (
  <Layout level="4" role="status" accessibilityLiveRegion="polite" style={styles.page}>
    <Icon name={iconConstants.checkCircle} style={styles.icon} />
    <Text category="h5" role="heading" level={1} style={styles.line}>
      {`Welcome To, ${configuration.schoolData.school_name} `}
    </Text>
    <Text category="h6" style={styles.line}>
      {" You can now access the app"}
    </Text>
  </Layout>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 12 },
  icon: { height: 50, tintColor: "green" },
  line: { textAlign: "center" },
});
