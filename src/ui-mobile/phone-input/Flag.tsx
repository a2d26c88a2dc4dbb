import { StyleSheet } from "react-native";
import { drawsFlags } from "@/platform/emoji";
import { Text } from "@/ui-mobile/text";
import type { Country } from "./countries";

/** A country's flag, or its two-letter code in browsers that can't render flag emojis. */
export const Flag = ({ country }: { country: Country }) =>
  drawsFlags() ? (
    <Text aria-hidden style={styles.flag}>
      {country.flag}
    </Text>
  ) : (
    <Text aria-hidden category="c2" appearance="hint" style={styles.letters}>
      {country.cca2}
    </Text>
  );

const styles = StyleSheet.create({
  flag: { fontSize: 18 },
  letters: { width: 20, textAlign: "center" },
});
