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
import { useRetryKey } from "./Picture";

export interface DuoToneImageProps {
  /** URL of the image, or the name of one of the school's images. */
  source: string;
  /** Colours for the bright and for the dark parts of the image. */
  tintColor: readonly [string, string];
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** This prop has no effect, because images with a colour filter are always scaled. */
  resizeMethod?: "auto" | "resize" | "scale";
  onLoad?: () => void;
  /** Rendered on top of the image, without the colour filter. */
  children?: ReactNode;
}

/** An image in two colours, with content on top. */
export function DuoToneImage(props: DuoToneImageProps) {
  const { source, tintColor, style, imageStyle, resizeMode, onLoad, children } = props;
  const { key, noteArrival } = useRetryKey(source);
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
