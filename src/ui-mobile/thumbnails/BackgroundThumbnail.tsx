import type { ReactNode } from "react";
import {
  type DimensionValue,
  type ImageResizeMode,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { pictureSource } from "@/assets";
import { DuoToneImage, PictureBackground } from "@/ui-mobile/images";
import { linearGradient, useKittenTheme } from "@/ui-mobile/theme";
import { type ColorPair, type RadiusName, type Ratio, usePictureHeight, useRadius } from "./frame";
import { useFit } from "./useFit";

export interface BackgroundThumbnailProps {
  backgroundImgSrc?: string | null;
  /**
   * The height results from `width` and `ratio`. If `width` isn't set, the box is as wide as its container and as high
   * as its content.
   */
  width?: number;
  ratio?: Ratio;
  borderRadius?: RadiusName;
  resizeMode?: ImageResizeMode | "" | null;
  /** Colours of the gradient on top of the picture, or the two colours of a duotone picture. */
  tintColor?: ColorPair;
  bgColor?: ColorPair;
  isDuoToneImage?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => unknown;
  disableActiveOpacity?: boolean;
}

type Box = { width: DimensionValue; height?: number };
interface LayersProps extends Pick<BackgroundThumbnailProps, "backgroundImgSrc" | "children"> {
  box: Box;
  fit: ReturnType<typeof useFit>;
  tintColor: ColorPair;
}

/** Renders the picture in two colours. If there is no picture, the area has the first of these colours. */
function TwoTones({ backgroundImgSrc, children, box, fit, tintColor }: LayersProps) {
  const shape = [box, styles.clip, { borderRadius: fit.borderRadius }];
  if (!backgroundImgSrc) return <View style={[shape, { backgroundColor: tintColor[0] }]}>{children}</View>;
  return (
    <DuoToneImage
      source={backgroundImgSrc}
      tintColor={tintColor}
      resizeMode={fit.resizeMode}
      style={shape}
      imageStyle={{ borderRadius: fit.borderRadius }}
    >
      {children}
    </DuoToneImage>
  );
}

function Tinted({ backgroundImgSrc, children, box, fit, tintColor }: LayersProps) {
  const borderColor = useKittenTheme()["border-basic-color-2"];
  const tint = <View style={[styles.tint, linearGradient("to bottom", tintColor)]}>{children}</View>;
  if (!backgroundImgSrc) return tint;
  return (
    <PictureBackground
      source={pictureSource(backgroundImgSrc)}
      resizeMode={fit.resizeMode}
      imageStyle={{ borderRadius: fit.borderRadius }}
      style={[box, styles.clip, { borderRadius: fit.borderRadius, borderWidth: 1, borderColor }]}
    >
      {tint}
    </PictureBackground>
  );
}

/** A picture or a gradient behind the caller's content. */
export function BackgroundThumbnail(props: BackgroundThumbnailProps) {
  const { backgroundImgSrc, width, ratio = "16:9", resizeMode = "cover", onPress, children } = props;
  const colors = useKittenTheme();
  const clear = colors["color-basic-control-transparent-100"];
  const surface = colors["background-basic-color-1"];
  const pictureHeight = usePictureHeight(width ?? 0, ratio);
  const height = width === undefined ? undefined : pictureHeight;
  const borderRadius = useRadius(props.borderRadius ?? "none");
  const layers = {
    backgroundImgSrc,
    box: { width: width ?? "100%", height } as Box,
    fit: useFit(backgroundImgSrc, resizeMode, height ?? 0, borderRadius),
    tintColor: props.tintColor ?? ([clear, clear] as const),
  };
  if (props.isDuoToneImage) return <TwoTones {...layers}>{children}</TwoTones>;
  return (
    <Pressable
      role={onPress ? "button" : undefined}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        layers.box,
        styles.clip,
        { borderRadius },
        // This gradient is visible while the picture is loading, and if the picture can't be loaded.
        linearGradient("to bottom", props.bgColor ?? [surface, surface]),
        props.style,
        pressed && !props.disableActiveOpacity && styles.pressed,
      ]}
    >
      <Tinted {...layers}>{children}</Tinted>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: "hidden" },
  tint: { flex: 1, width: "100%" },
  pressed: { opacity: 0.8 },
});
