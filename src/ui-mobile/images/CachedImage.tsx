import { type ReactNode, useState } from "react";
import {
  type ImageStyle,
  Image as PlainImage,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { pictureSource } from "@/assets";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { ResizeMode } from "./imageRenderer";
import { useNetworkRound } from "./networkRound";

export interface ImageSource {
  uri?: string | null;
  [member: string]: unknown;
}

interface CachedImageProps {
  source: ImageSource;
  resizeMode: ResizeMode;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called when the image has loaded or failed. */
  onLoadEnd?: () => void;
  /** Shown if the image can't be loaded. By default, this is the school's default image. */
  instead?: ReactNode;
}

type Outcome = "loaded" | "failed";

const styles = StyleSheet.create({
  below: { position: "absolute" },
  hidden: { opacity: 0 },
});

/**
 * Loads an image from a URL. Shows a plain placeholder while the image is loading, and the school's default image if
 * the image can't be loaded.
 */
export function CachedImage(props: CachedImageProps) {
  const { source, resizeMode, style, containerStyle, onLoadEnd, instead } = props;
  const round = useNetworkRound();
  const [ended, setEnded] = useState<{ how: Outcome; round: number }>();
  // An image that has failed is loaded again when the network connection returns.
  const outcome = ended?.how === "failed" && ended.round !== round ? undefined : ended?.how;
  const surface = useKittenTheme()["background-basic-color-3"];
  const end = (how: Outcome) => () => {
    setEnded({ how, round });
    onLoadEnd?.();
  };

  if (outcome === "failed") {
    return (
      instead ?? (
        <PlainImage resizeMode={resizeMode} source={pictureSource("featuregraphics")} style={style} />
      )
    );
  }
  return (
    <View style={containerStyle}>
      {!outcome && <View style={[style as ViewStyle, styles.below, { backgroundColor: surface }]} />}
      <PlainImage
        resizeMode={resizeMode}
        source={{ ...source, uri: source.uri ?? undefined, cache: "force-cache" }}
        style={outcome ? style : [style, styles.hidden]}
        // If an image fails, Android fires only `onError`, but not `onLoadEnd`.
        onError={end("failed")}
        onLoad={end("loaded")}
      />
    </View>
  );
}
