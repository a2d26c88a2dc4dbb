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
  /** Only used to calculate the picture's height. The picture is always as wide as its container. */
  width: number;
  ratio?: Ratio;
  borderRadius?: RadiusName;
  borderWidth?: number;
  borderBottomWidth?: number;
  resizeMode?: ImageResizeMode | "" | null;
  /** Colours of the gradient on top of the picture. Only pictures with a play button have this gradient. */
  tintColor?: ColorPair;
  /** Background if there is no picture. */
  bgColor?: ColorPair;
  /** Text if there is no picture. */
  title?: string | null;
  /** How many letters of the title are shown; 0 shows the whole title. */
  thumbnailDefaultTextCount?: number;
  /** The video or audio to play. If it is set, the picture is a button. */
  thumbnailSource?: unknown;
  onHandlePlay?: () => unknown;
  /** A view in place of the play button. If it is set, the picture is a button. */
  children?: ReactNode;
  renderNativeImage?: boolean;
}

/** A picture with a fixed aspect ratio, or its placeholder. */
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
      // This memoised `Image` ignores new styles. The key remounts it for a new height or border colour.
      key={`${height}${borderColor}`}
      source={{ uri: source }}
      resizeMode={fit.resizeMode}
      renderNativeImage={props.renderNativeImage}
      // If the picture can't be loaded, the first letters of the title are shown, such as a person's
      // initials. The school's default picture would be the same for everybody.
      instead={letters ? placeholder : undefined}
      containerStyle={[styles.box, { height, borderRadius: radius }]}
      style={[styles.box, { height, borderRadius: fit.borderRadius, borderWidth, borderColor }]}
    />
  );
}

const styles = StyleSheet.create({ box: { width: "100%", overflow: "hidden" } });
