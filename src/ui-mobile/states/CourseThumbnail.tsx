import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { type Category, Text } from "@/ui-mobile/text";
import { colorNamed, labelOn, linearGradient, useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface CourseThumbnailProps {
  courseTitle?: string;
  /** Name of the theme entry with the gradient's colours. Each kind of product has its own entry. */
  backgroundColor?: string;
  titleCategory?: Category;
  /** Name or index of an entry in the theme's `radii`. */
  borderRadius?: string | number;
  style?: StyleProp<ViewStyle>;
}

const standardColors = ["#4767A6", "#00184B"];

/**
 * Returns the gradient's colours from a theme entry. Such an entry can be a list of colours, although its type in the
 * theme is `string`.
 */
const colorsOf = (entry: unknown): readonly string[] =>
  Array.isArray(entry) && entry.length > 0 ? entry : standardColors;

/** Placeholder for a product without a picture: its title on a gradient in the colours of its kind of product. */
export function CourseThumbnail(props: CourseThumbnailProps) {
  const { courseTitle, backgroundColor = "courseBackground", titleCategory = "c2", borderRadius } = props;
  const theme = useKittenTheme();
  const colors = colorsOf(colorNamed(theme, backgroundColor));
  const color = labelOn(theme, ...colors);
  const { sx } = useTheme();
  return (
    <Layout style={[styles.row, props.style]}>
      <View
        style={[styles.tile, linearGradient("to bottom", colors), sx({ borderRadius: borderRadius ?? 0 })]}
      >
        {courseTitle ? (
          <View style={[styles.words, sx({ marginHorizontal: 2 })]}>
            <Text category={titleCategory} numberOfLines={2} style={[styles.title, { color }]}>
              {courseTitle}
            </Text>
          </View>
        ) : null}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  tile: { width: "100%", alignItems: "center", justifyContent: "center" },
  words: { flexDirection: "row", alignItems: "baseline", justifyContent: "center" },
  title: { flexShrink: 1, textAlign: "center" },
});
