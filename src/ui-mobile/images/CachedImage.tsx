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
import type { ResizeMode } from "./imageRoad";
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
  /** Called when the picture has loaded, and when it can't be. */
  onLoadEnd?: () => void;
  /** Stands for a picture that can't be had, in place of the school's graphic. */
  instead?: ReactNode;
}

type Outcome = "loaded" | "failed";

const styles = StyleSheet.create({
  below: { position: "absolute" },
  hidden: { opacity: 0 },
});

/** A picture by its address: a calm surface until it is there, the school's graphic when it cannot be had. */
export function CachedImage(props: CachedImageProps) {
  const { source, resizeMode, style, containerStyle, onLoadEnd, instead } = props;
  const round = useNetworkRound();
  const [ended, setEnded] = useState<{ how: Outcome; round: number }>();
  // What failed without a network is tried again with one.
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
        // Android reports nothing but the error when a picture fails, no end of loading.
        onError={end("failed")}
        onLoad={end("loaded")}
      />
    </View>
  );
}
