import type { ImageSourcePropType } from "react-native";

export interface SvgPictureProps {
  /** An SVG document of known shapes only: whoever passes outside text on filters it first. */
  xml: string;
  width: number;
  height: number;
}

export interface MatrixPictureProps {
  source: ImageSourcePropType;
  /** Four rows of five: each makes one channel from red, green, blue, opacity and a constant. */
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
  /** Whether it fills the box, cut at its edges, or is seen whole, which is the rule. */
  isCropped?: boolean;
  /** The picture can't be had. */
  onError?: () => void;
}
