import { StyleSheet } from "react-native";
import { Text } from "@/ui-mobile/text";

/** What the platform had against it. A screen reader says it at once. */
export const ErrorLine = ({ text }: { text: string }) =>
  text ? (
    <Text category="p2" status="error" role="alert" accessibilityLiveRegion="assertive" style={styles.text}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({ text: { textAlign: "center", marginTop: 16 } });
