/*
 * Draws a row of round buttons from `count` and `active` and keeps no state of its own. A press
 * only reports the dot's index through `onSelect`; the filled dot moves once the parent passes a
 * new `active`.
 */
import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface DotsProps {
  count: number;
  active: number;
  activeDotColor?: ColorValue;
  /**
   * Applied last to each dot, so it overrides the ring's size and border. `Pager` uses this for
   * dots of 8 by 8 points with its own border colour.
   */
  dotStyle?: StyleProp<ViewStyle>;
  /**
   * Receives an index that starts at 0, while the label for screen readers starts at 1: the first
   * of three dots is read as "1 / 3" and passes 0.
   */
  onSelect: (slide: number) => void;
}

/** Page indicator with one dot for each slide. Pressing a dot scrolls to its slide. */
export function Dots({ count, active, activeDotColor, dotStyle, onSelect }: DotsProps) {
  const { sx } = useTheme();
  const color = useKittenTheme()["background-alternative-color-1"];
  const ring = sx({
    size: "inset",
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color,
    marginHorizontal: 1,
    borderRadius: 10,
  });
  const filled = { backgroundColor: activeDotColor ?? color };
  return (
    <View style={[styles.row, sx({ paddingVertical: 4 })]}>
      {Array.from({ length: count }, (_, slide) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot has no id, only a position
          key={slide}
          role="button"
          aria-label={`${slide + 1} / ${count}`}
          aria-current={slide === active}
          hitSlop={{ top: 16, bottom: 16, left: 4, right: 4 }}
          onPress={() => onSelect(slide)}
        >
          <View style={[ring, slide === active ? filled : styles.inactive, dotStyle]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  inactive: { opacity: 0.5 },
});
