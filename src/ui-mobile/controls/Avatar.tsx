import type { ComponentType } from "react";
import type { ImageProps, ImageStyle, StyleProp } from "react-native";
import { Images } from "@/assets";
import { Picture } from "./Picture";
import type { Size } from "./status";

const sizes: Record<Size, number> = { tiny: 24, small: 32, medium: 40, large: 48, giant: 56 };
const roundness = { round: 0.5, rounded: 0.3, square: 0 };

export interface AvatarProps extends Omit<ImageProps, "style"> {
  size?: Size;
  shape?: keyof typeof roundness;
  style?: StyleProp<ImageStyle>;
  /** Draws the picture in place of the plain image view. */
  // biome-ignore lint/suspicious/noExplicitAny: each image view has inputs of its own
  ImageComponent?: ComponentType<any>;
}

const isNone = (source: ImageProps["source"]) => typeof source === "object" && "uri" in source && !source.uri;

/** Somebody's picture, or the usual one where they have none or it can't be loaded. */
export function Avatar({
  size = "medium",
  shape = "round",
  style,
  source,
  ImageComponent = Picture,
  ...rest
}: AvatarProps) {
  const side = sizes[size] ?? sizes.medium;
  const frame = { width: side, height: side, borderRadius: side * roundness[shape] };
  const usual = Images.defaultProfile;
  return (
    <ImageComponent {...rest} source={isNone(source) ? usual : source} usual={usual} style={[frame, style]} />
  );
}
