/*
 * Chooses how a segment looks in the list. If the template names `profileCard` as the component
 * for segments, a picture card is drawn with a computed width; otherwise a `SegmentCard` is drawn
 * inside a frame that supplies the margins. Both get the same props, so the list needn't know
 * which one is used.
 */
import { View } from "react-native";
import { useAvailableWidth } from "@/ui-mobile/column";
import { ProfileCard } from "@/ui-mobile/product-cards";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { type SxStyle, useEntityOf, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { Segment } from "../models/segments";
import { SegmentCard } from "./SegmentCard";

/** Layout settings for the segments' cards, from the school's template. */
export interface SegmentLayout {
  cardContainerStyle?: SxStyle;
  /**
   * Read only by the picture card, to compute its width. It is separate from `numColumns`, so a
   * template with picture cards has to keep the two in agreement.
   */
  numberOfColumns?: number;
  /**
   * The number of columns the list really uses. It also decides the margins and the lines of text
   * of the other card.
   */
  numColumns?: number;
}

export interface SegmentItemProps {
  segment: Segment;
  isSelected: boolean;
  layout: SegmentLayout;
  onPress: () => void;
}

const M8 = moderateScale(8);
const M16 = moderateScale(16);

function PictureCard({ segment, isSelected, layout, onPress }: SegmentItemProps) {
  const { numberOfColumns: columns = 2, cardContainerStyle } = layout;
  const width = useAvailableWidth();
  const borderColor = useKittenTheme()["color-primary-default"];
  // The width is what remains after both outer margins and the gaps between columns. With 360
  // available, 2 columns and unscaled sizes of 16 and 8, it is (360 - 32 - 8) / 2 = 160. The
  // selection's border comes after the template's style, so the template can't override it.
  return (
    <ProfileCard
      cardType="small-card"
      imageSource={segment.segmentImage}
      renderNativeImage
      thumbnailTitle={segment.name}
      title={() => (
        <Text category="label" style={{ textAlign: "center" }}>
          {segment.name}
        </Text>
      )}
      styleOptions={{ width: (width - 2 * M16 - (columns - 1) * M8) / columns }}
      containerStyle={{ ...cardContainerStyle, borderColor, borderWidth: isSelected ? 1 : 0 }}
      onPress={onPress}
    />
  );
}

/** Default margins of a card. The school's template can override them. */
const frameOf = (columns = 1): SxStyle => ({ marginHorizontal: columns > 1 ? 2 : 4, marginVertical: 1 });

export function SegmentItem(props: SegmentItemProps) {
  const { component } = useEntityOf("segments");
  const { sx } = useTheme();
  // Returned without the frame, because this card applies `cardContainerStyle` itself.
  if (component === "profileCard") return <PictureCard {...props} />;
  return (
    <View style={sx({ ...frameOf(props.layout.numColumns), ...props.layout.cardContainerStyle })}>
      <SegmentCard {...props} />
    </View>
  );
}
