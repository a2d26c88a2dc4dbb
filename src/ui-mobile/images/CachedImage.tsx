import { useState } from "react";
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

export interface ImageSource {
  uri?: string | null;
  [member: string]: unknown;
}

interface CachedImageProps {
  source: ImageSource;
  resizeMode: ResizeMode;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onLoadEnd?: () => void;
}

const styles = StyleSheet.create({
  below: { position: "absolute" },
  hidden: { opacity: 0 },
});

/** A picture by its address: a calm surface until it is there, the school's graphic when it cannot be had. */
export function CachedImage({ source, resizeMode, style, containerStyle, onLoadEnd }: CachedImageProps) {
  const [loaded, setLoaded] = useState(false);
  const [failed, setFailed] = useState(false);
  const surface = useKittenTheme()["background-basic-color-3"];

  if (loaded && failed) {
    return <PlainImage resizeMode={resizeMode} source={pictureSource("featuregraphics")} style={style} />;
  }
  return (
    <View style={containerStyle}>
      {!loaded && <View style={[style as ViewStyle, styles.below, { backgroundColor: surface }]} />}
      <PlainImage
        resizeMode={resizeMode}
        source={{ ...source, uri: source.uri ?? undefined, cache: "force-cache" }}
        style={loaded ? style : [style, styles.hidden]}
        onError={() => setFailed(true)}
        onLoadEnd={() => {
          onLoadEnd?.();
          setLoaded(true);
        }}
      />
    </View>
  );
}
