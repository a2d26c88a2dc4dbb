import type { ImageSourcePropType } from "react-native";

export interface SvgPictureProps {
  /** An SVG document. Callers must sanitize SVG that comes from outside the app. */
  xml: string;
  width: number;
  height: number;
}

export interface MatrixPictureProps {
  source: ImageSourcePropType;
  /** Four rows of five values. Each row computes one channel from red, green, blue, alpha and a constant. */
  matrix: readonly number[];
  resizeMode?: string;
  onLoad?: () => void;
}

const fits: Readonly<Record<string, string>> = {
  contain: "xMidYMid meet",
  center: "xMidYMid meet",
  stretch: "none",
};

export const fitOf = (resizeMode = "cover"): string =>
  Object.hasOwn(fits, resizeMode) ? fits[resizeMode] : "xMidYMid slice";

export interface SvgImageProps {
  uri: string;
  width: number;
  height: number;
  /** Whether the picture fills the box and is cropped at its edges. By default, the whole picture is visible. */
  isCropped?: boolean;
  onError?: () => void;
}
