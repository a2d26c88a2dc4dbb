import { memo, type ReactNode } from "react";
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { type Drawing, pictureSource } from "@/assets";
import { CachedImage, type ImageSource } from "./CachedImage";
import { Illustration } from "./Illustration";
import { chooseImageRenderer, toResizeMode } from "./imageRenderer";
import { Picture } from "./Picture";

export interface ImageProps {
  /** `uri` is the URL of an image, the name of one of the school's images ("logo") or the source text of an SVG. */
  source: ImageSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: string;
  onLoadEnd?: () => void;
  /** "low", "normal" or "high". Has no effect, because React Native's images have no priority. */
  fastImagePriority?: string;
  renderNativeImage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown if the image can't be loaded. By default, this is the school's default image. */
  instead?: ReactNode;
}

function TavoroImage({ source, style, containerStyle, onLoadEnd, renderNativeImage, ...rest }: ImageProps) {
  const uri = source?.uri;
  const resizeMode = toResizeMode(rest.resizeMode);
  const renderer = chooseImageRenderer(uri, renderNativeImage);
  if (renderer === "drawing")
    return <Illustration svg={uri as Drawing} style={style as StyleProp<ViewStyle>} />;
  if (renderer === "plain")
    return <Picture resizeMode={resizeMode} source={pictureSource(uri)} style={style} />;
  // When the URL changes, the key remounts the component. This resets the loading and error state.
  return (
    <CachedImage
      key={uri}
      source={source}
      resizeMode={resizeMode}
      style={style}
      containerStyle={containerStyle}
      onLoadEnd={onLoadEnd}
      instead={rest.instead}
    />
  );
}

/** Memoised, because long lists render often. A new `style` alone doesn't render the image again. */
export const Image = memo(
  TavoroImage,
  (before, now) =>
    before.source?.uri === now.source?.uri &&
    before.resizeMode === now.resizeMode &&
    before.fastImagePriority === now.fastImagePriority,
);
