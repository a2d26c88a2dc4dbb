import { StyleSheet } from "react-native";
import { Text } from "@/ui-mobile/text";

/** The error message of a request. Screen readers announce it immediately. */
export const ErrorLine = ({ text }: { text: string }) =>
  text ? (
    <Text category="p2" status="error" role="alert" accessibilityLiveRegion="assertive" style={styles.text}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({ text: { textAlign: "center", marginTop: 16 } });
