/*
 * Draws a segment as a row with a picture and its name. The whole card is pressable, and the
 * colour of its border is what shows the selection.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/ui-mobile/images";
import { CourseThumbnail } from "@/ui-mobile/states";
import { Card, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { SegmentItemProps } from "./SegmentItem";

function Picture({ segment }: Pick<SegmentItemProps, "segment">) {
  const borderColor = useKittenTheme()["border-basic-color-4"];
  const { sx } = useTheme();
  // Shared by both kinds of picture, so names line up whether or not a segment has an image.
  const box = { width: 5, height: 5, borderRadius: "smallComponent" };
  // An empty address counts as no image and leads to the thumbnail.
  if (segment.segmentImage)
    return (
      <Image source={{ uri: segment.segmentImage }} style={sx({ ...box, borderWidth: 1, borderColor })} />
    );
  // The thumbnail gets the first two characters of the name, such as "Gr" for "Grade 9".
  return (
    <CourseThumbnail
      courseTitle={segment.name.slice(0, 2)}
      backgroundColor="testBackground"
      borderRadius="smallComponent"
      style={sx(box)}
    />
  );
}

export function SegmentCard({ segment, isSelected, layout, onPress }: SegmentItemProps) {
  const theme = useKittenTheme();
  const { sx } = useTheme();
  const borderColor = theme[isSelected ? "color-primary-default" : "border-basic-color-4"];
  // Names may take two lines only if there are several columns. Without `numColumns`, the number
  // is NaN, the comparison is false, and the name gets one line.
  return (
    <Card onPress={onPress} style={{ borderColor }}>
      <View style={[styles.row, sx({ columnGap: 3 })]}>
        <Picture segment={segment} />
        <Text category="s1" numberOfLines={Number(layout.numColumns) > 1 ? 2 : 1} style={styles.name}>
          {segment.name}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, name: { flex: 1 } });
