import type { ComponentType } from "react";
import type { ImageProps, ImageStyle, StyleProp } from "react-native";
import { Images } from "@/assets";
import type { Size } from "@/ui-mobile/text";
import { Picture } from "./Picture";

const sizes: Record<Size, number> = { tiny: 24, small: 32, medium: 40, large: 48, giant: 56 };

export interface AvatarProps extends Omit<ImageProps, "style"> {
  size?: Size;
  style?: StyleProp<ImageStyle>;
  /** Component that renders the image. The default is `Picture`. */
  // biome-ignore lint/suspicious/noExplicitAny: image components have different props
  ImageComponent?: ComponentType<any>;
}

const isNone = (source: ImageProps["source"]) => typeof source === "object" && "uri" in source && !source.uri;

/** A person's photo, or the default photo if there is none or it can't be loaded. */
export function Avatar({ size = "medium", style, source, ImageComponent = Picture, ...rest }: AvatarProps) {
  const side = sizes[size] ?? sizes.medium;
  const frame = { width: side, height: side, borderRadius: side / 2 };
  const usual = Images.defaultProfile;
  return (
    <ImageComponent {...rest} source={isNone(source) ? usual : source} usual={usual} style={[frame, style]} />
  );
}
