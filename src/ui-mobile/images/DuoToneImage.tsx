import type { ReactNode } from "react";
import {
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { pictureSource } from "@/assets";
import { MatrixPicture } from "@/platform/svg";
import { duotoneMatrix } from "./duotone";
import { useAsked } from "./Picture";

export interface DuoToneImageProps {
  /** Address of the picture, or the name of a school picture. */
  source: string;
  /** The tones of its bright and of its dark parts. */
  tintColor: readonly [string, string];
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Accepted for its callers' sake; a picture drawn through a filter is always scaled. */
  resizeMethod?: "auto" | "resize" | "scale";
  onLoad?: () => void;
  /** Drawn over the picture, in its own colours. */
  children?: ReactNode;
}

/** A picture in two tones with content over it. */
export function DuoToneImage(props: DuoToneImageProps) {
  const { source, tintColor, style, imageStyle, resizeMode, onLoad, children } = props;
  const { key, noteArrival } = useAsked(source);
  return (
    <View style={style}>
      <View style={[StyleSheet.absoluteFill, styles.picture, imageStyle as ViewStyle]}>
        <MatrixPicture
          key={key}
          source={pictureSource(source)}
          matrix={duotoneMatrix(tintColor)}
          resizeMode={resizeMode}
          onLoad={() => {
            noteArrival();
            onLoad?.();
          }}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { overflow: "hidden" } });
