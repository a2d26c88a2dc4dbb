import type { ReactNode } from "react";
import { type ImageResizeMode, StyleSheet } from "react-native";
import { Image } from "@/ui-mobile/images";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type ColorPair, type RadiusName, type Ratio, usePictureHeight, useRadius } from "./frame";
import { Placeholder } from "./Placeholder";
import { PlayTile } from "./PlayTile";
import { useFit } from "./useFit";

export interface ThumbnailProps {
  source?: string | null;
  /** Gives the height, by the ratio; the picture itself takes the width of its place. */
  width: number;
  ratio?: Ratio;
  borderRadius?: RadiusName;
  borderWidth?: number;
  borderBottomWidth?: number;
  resizeMode?: ImageResizeMode | "" | null;
  /** Laid over the picture of a play tile. */
  tintColor?: ColorPair;
  /** Shown where there is no picture. */
  bgColor?: ColorPair;
  /** Shown where there is no picture. */
  title?: string | null;
  /** How many letters stand for the title; 0 shows all of it. */
  thumbnailDefaultTextCount?: number;
  /** Something to play: the picture becomes a button. */
  thumbnailSource?: unknown;
  onHandlePlay?: () => unknown;
  /** Also makes a button of the picture, and takes the play sign's place. */
  children?: ReactNode;
  renderNativeImage?: boolean;
}

/** A picture of a fixed shape, or what stands for it. */
export function Thumbnail(props: ThumbnailProps) {
  const {
    source,
    width,
    ratio = "16:9",
    borderWidth = 0,
    borderBottomWidth = 0,
    resizeMode = "cover",
  } = props;
  const colors = useKittenTheme();
  const surface = colors["background-basic-color-1"];
  const clear = colors["color-basic-control-transparent-100"];
  const height = usePictureHeight(width, ratio);
  const radius = useRadius(props.borderRadius ?? "none");
  const fit = useFit(source, resizeMode, height, radius);
  const bgColor = props.bgColor ?? [surface, surface];
  const borderColor = colors["border-basic-color-3"];

  if (props.thumbnailSource || props.children) {
    const border = { borderWidth, borderBottomWidth: borderBottomWidth || borderWidth, borderColor };
    return (
      <PlayTile
        {...{ source, height, radius, fit, border, bgColor, title: props.title }}
        tintColor={props.tintColor ?? [clear, clear]}
        onPress={() => props.onHandlePlay?.()}
      >
        {props.children}
      </PlayTile>
    );
  }
  const letters = props.thumbnailDefaultTextCount ?? 0;
  const placeholder = (
    <Placeholder
      title={props.title}
      letters={letters}
      colors={bgColor}
      height={height}
      borderRadius={radius}
    />
  );
  if (!source) return placeholder;
  return (
    <Image
      // It is drawn again for another picture alone, not for another size.
      key={`${height}${borderColor}`}
      source={{ uri: source }}
      resizeMode={fit.resizeMode}
      renderNativeImage={props.renderNativeImage}
      // Somebody's letters say who it is, the school's graphic doesn't.
      instead={letters ? placeholder : undefined}
      containerStyle={[styles.box, { height, borderRadius: radius }]}
      style={[styles.box, { height, borderRadius: fit.borderRadius, borderWidth, borderColor }]}
    />
  );
}

const styles = StyleSheet.create({ box: { width: "100%", overflow: "hidden" } });
