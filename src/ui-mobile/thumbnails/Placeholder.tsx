import { StyleSheet, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import { labelOn, linearGradient, useKittenTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "./frame";
import { initialsOf } from "./initialsOf";

interface PlaceholderProps {
  title?: string | null;
  /** Number of letters of the title to show; 0 shows the whole title. */
  letters: number;
  colors: ColorPair;
  height: number;
  borderRadius: number;
}

/** A coloured area with the title or its first letters, in place of a missing picture. */
export function Placeholder({ title, letters, colors, height, borderRadius }: PlaceholderProps) {
  const color = labelOn(useKittenTheme(), ...colors);
  const words = title ?? "";
  return (
    <View style={[styles.box, { height, borderRadius }, linearGradient("to bottom", colors)]}>
      <Text numberOfLines={3} style={[styles.words, { color }]}>
        {letters > 0 ? initialsOf(words, letters) : words}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: "100%",
    paddingHorizontal: "10%",
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  words: { textAlign: "center" },
});
