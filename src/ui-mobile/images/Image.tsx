import { memo, type ReactNode } from "react";
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { type Drawing, pictureSource } from "@/assets";
import { CachedImage, type ImageSource } from "./CachedImage";
import { Illustration } from "./Illustration";
import { chooseImageRoad, toResizeMode } from "./imageRoad";
import { Picture } from "./Picture";

export interface ImageProps {
  /** Its `uri` is a picture's address, the name of a school picture ("logo") or an SVG text. */
  source: ImageSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: string;
  onLoadEnd?: () => void;
  /** "low", "normal" or "high"; the system's image views load all pictures alike. */
  fastImagePriority?: string;
  renderNativeImage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands for a picture that can't be had, in place of the school's graphic. */
  instead?: ReactNode;
}

function TavoroImage({ source, style, containerStyle, onLoadEnd, renderNativeImage, ...rest }: ImageProps) {
  const uri = source?.uri;
  const resizeMode = toResizeMode(rest.resizeMode);
  const road = chooseImageRoad(uri, renderNativeImage);
  if (road === "drawing") return <Illustration svg={uri as Drawing} style={style as StyleProp<ViewStyle>} />;
  if (road === "plain") return <Picture resizeMode={resizeMode} source={pictureSource(uri)} style={style} />;
  // The key makes a new address start anew: its own placeholder, its own failure.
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

/** Long lists redraw often: only another picture, mode or priority draws it again. */
export const Image = memo(
  TavoroImage,
  (before, now) =>
    before.source?.uri === now.source?.uri &&
    before.resizeMode === now.resizeMode &&
    before.fastImagePriority === now.fastImagePriority,
);
