/*
 * Renders a pressable tile in layers: a picture or a coloured area at the back, a gradient over
 * it, and the play button or the caller's view on top. The caller computes the height, radius, fit
 * and colours and passes them in, while the play button reads its own sizes and colours from the
 * theme.
 */
import type { ReactNode } from "react";
import { type ImageStyle, Pressable, StyleSheet, View } from "react-native";
import { iconConstants, pictureSource } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { PictureBackground } from "@/ui-mobile/images";
import { linearGradient, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "./frame";
import type { useFit } from "./useFit";

interface PlayTileProps {
  source?: string | null;
  title?: string | null;
  height: number;
  /**
   * Rounds the gradient and the coloured area. The picture and its frame use `fit.borderRadius`
   * instead.
   */
  radius: number;
  fit: ReturnType<typeof useFit>;
  /**
   * Drawn only around a picture; the coloured area has no border.
   */
  border: Pick<ImageStyle, "borderWidth" | "borderColor"> & { borderBottomWidth: number };
  tintColor: ColorPair;
  bgColor: ColorPair;
  onPress: () => unknown;
  /** A view in place of the play button. */
  children?: ReactNode;
}

function PlayButton() {
  const { sx, theme } = useTheme();
  const colors = useKittenTheme();
  // The play icon has the text's colour. A translucent layer of the background colour behind the icon keeps it visible
  // on every picture.
  const layers = [
    { backgroundColor: colors["background-basic-color-1"], opacity: 0.7 },
    { backgroundColor: colors["color-primary-transparent-500"] },
  ];
  // 12, 9 and 4 are steps of the theme's scales, not points, so they must go through `sx`.
  return (
    <View style={[styles.centred, styles.button, sx({ width: 12, height: 9, borderRadius: 4 })]}>
      {layers.map((layer) => (
        <View key={layer.backgroundColor} style={[StyleSheet.absoluteFill, layer]} />
      ))}
      <StatusIcon name={iconConstants.videoLesson} status="basic" style={{ height: theme.sizes[4] }} />
    </View>
  );
}

/** A picture with a play button. If there is no picture, the button is on a coloured area. */
export function PlayTile(props: PlayTileProps) {
  const { source, height, radius, fit, border, tintColor, bgColor, children } = props;
  const box = { height, borderRadius: radius };
  // Both branches below share this layer, so the button looks the same with and without a picture.
  const tint = (
    <View style={[styles.layer, styles.centred, box, linearGradient("to bottom", tintColor)]}>
      {children ?? <PlayButton />}
    </View>
  );
  // The title is the label only for the standard play button. With `children`, no label is set, so
  // that it doesn't replace the text of the caller's view.
  return (
    <Pressable
      role="button"
      accessibilityLabel={children ? undefined : (props.title ?? undefined)}
      onPress={() => props.onPress()}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {source ? (
        <PictureBackground
          source={pictureSource(source)}
          resizeMode={fit.resizeMode}
          imageStyle={{ borderRadius: fit.borderRadius }}
          style={[styles.layer, styles.centred, { height, borderRadius: fit.borderRadius }, border]}
        >
          {tint}
        </PictureBackground>
      ) : (
        <View style={[styles.layer, box, linearGradient("to bottom", bgColor)]}>{tint}</View>
      )}
    </Pressable>
  );
}

/**
 * The percentages in `button` relate to the gradient layer, so the button shrinks on small tiles
 * instead of covering them.
 */
const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  button: { maxWidth: "60%", maxHeight: "60%", overflow: "hidden" },
  layer: { width: "100%", overflow: "hidden" },
  pressed: { opacity: 0.8 },
});
