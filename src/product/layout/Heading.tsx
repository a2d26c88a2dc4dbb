/*
 * Title of a section, announced as a heading. Its capital letters come from the style, not the
 * text.
 */
import { StyleSheet } from "react-native";
import { Text } from "@/ui-mobile/text";

export const Heading = ({ text, isSmall }: { text: string; isSmall?: boolean }) => (
  <Text category={isSmall ? "label" : "h5"} role="heading" style={isSmall && styles.small}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ small: { textTransform: "uppercase" } });
