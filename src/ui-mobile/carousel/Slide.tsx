/*
 * Draws one picture of the carousel as a button. A copy is hidden from screen readers and taken
 * out of the tab order, but it keeps `onPress`, so a tap on it works like a tap on the original.
 */
import { type ImageStyle, Pressable, type StyleProp, type ViewStyle } from "react-native";
import { Image } from "@/ui-mobile/images";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface SlideProps {
  image: string;
  height: number;
  centerMode: boolean;
  /** Label for screen readers. */
  name: string;
  /** Whether this is one of the copies that make the carousel loop. Screen readers skip the copies. */
  isCopy: boolean;
  style?: StyleProp<ImageStyle>;
  onPress: () => void;
}

export function Slide({ image, height, centerMode, name, isCopy, style, onPress }: SlideProps) {
  const { sx, theme } = useTheme();
  const borderColor = useKittenTheme()["border-basic-color-2"];
  // The caller's `style` comes after these values in the image's style array, so it can override
  // the border or the radius.
  const picture = sx({
    borderRadius: theme.radii.mediumComponent,
    borderWidth: 1,
    borderColor,
    flex: 1,
    width: "100%",
  });
  return (
    <Pressable
      role="button"
      accessibilityLabel={name}
      aria-hidden={isCopy}
      tabIndex={isCopy ? -1 : 0}
      onPress={onPress}
      style={sx({ height, marginHorizontal: centerMode ? 2 : 4 }) as ViewStyle}
    >
      <Image source={{ uri: image }} containerStyle={{ flex: 1 }} style={[picture, style]} />
    </Pressable>
  );
}
