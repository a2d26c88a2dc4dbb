import { type ReactNode, useId } from "react";
import {
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { FeColorMatrix, Filter, Image, Svg } from "react-native-svg";
import { pictureSource } from "@/assets";
import { duotoneMatrix } from "./duotone";

const fits: Partial<Record<ImageResizeMode, string>> = {
  contain: "xMidYMid meet",
  center: "xMidYMid meet",
  stretch: "none",
};

/** Browsers mix colours in another space unless told otherwise; phones don't. */
const plainColors = { colorInterpolationFilters: "sRGB" };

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
  const { source, tintColor, style, imageStyle, resizeMode = "cover", onLoad, children } = props;
  const filter = useId().replace(/\W/g, "");
  return (
    <View style={style}>
      <View style={[StyleSheet.absoluteFill, styles.picture, imageStyle as ViewStyle]}>
        <Svg width="100%" height="100%">
          <Filter id={filter} {...plainColors}>
            <FeColorMatrix type="matrix" values={duotoneMatrix(tintColor)} />
          </Filter>
          <Image
            href={pictureSource(source)}
            width="100%"
            height="100%"
            preserveAspectRatio={fits[resizeMode] ?? "xMidYMid slice"}
            filter={`url(#${filter})`}
            onLoad={onLoad}
          />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { overflow: "hidden" } });
