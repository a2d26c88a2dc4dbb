import { StyleSheet, View } from "react-native";
import { hasIcon } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { labelOn, linearGradient, useKittenTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "./frame";
import { initialsOf } from "./initialsOf";

interface PlaceholderProps {
  title?: string | null;
  /** 0 shows the whole title. */
  letters: number;
  /** A glyph that takes the title's place. */
  iconName?: string | null;
  colors: ColorPair;
  height: number;
  borderRadius: number;
}

/** A tile of this height has room for large letters. */
const LARGE = 100;

/** Stands for a missing picture. */
export function Placeholder(props: PlaceholderProps) {
  const { title, letters, iconName, colors, height, borderRadius } = props;
  const color = labelOn(useKittenTheme(), ...colors);
  const words = title ?? "";
  return (
    <View style={[styles.box, { height, borderRadius }, linearGradient("to bottom", colors)]}>
      {iconName && hasIcon(iconName) ? (
        <Icon name={iconName} style={{ height: 24, tintColor: color }} />
      ) : (
        <Text
          category={letters > 0 && height > LARGE ? "h3" : "p1"}
          numberOfLines={3}
          style={[styles.words, { color }]}
        >
          {letters > 0 ? initialsOf(words, letters) : words}
        </Text>
      )}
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
