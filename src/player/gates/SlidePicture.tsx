/*
 * Draws a centred picture that fills its parent. With an address it loads that image and lays a
 * spinner over it until loading ends; without one it falls back to a background chosen by media
 * type. A failed load is logged and passed to `onFailed`, and the caller decides whether to
 * withdraw the address.
 */
import { useState } from "react";
import { Image, View } from "react-native";
import { assets } from "@/assets";
import type { MediaType } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { Spinner } from "@/ui-mobile/loading";
import { isMediaAudioVideo, isMediaLive, isMediaPdf, isMediaSth, type SlideProps } from "../core";

const layer = {
  position: "absolute",
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  alignItems: "center",
  justifyContent: "center",
} as const;
const full = { width: "100%", height: "100%" } as const;

/**
 * For a kind that matches none of the checks the result is `undefined`, and the layer stays empty.
 */
function placeholderOf(kind: MediaType): string | undefined {
  if (isMediaPdf(kind)) return assets.images.pdfBackground;
  if (isMediaAudioVideo(kind)) return assets.images.videoBackground;
  return isMediaSth(kind) || isMediaLive(kind) ? assets.images.htmlBackground : undefined;
}

/** Natural size of the placeholder pictures. */
const OWN_SIZE = { width: 640, height: 360 };

/**
 * Portrait areas get a 16:9 box across their full width: 400 by 800 gives 400 by 225. Landscape
 * areas are used whole.
 */
function placeholderSize({ width, height }: SlideProps["dimensions"]) {
  if (width === height) return OWN_SIZE;
  return { width, height: width > height ? height : (width * 9) / 16 };
}

interface SlidePictureProps extends Pick<SlideProps, "data" | "dimensions"> {
  address?: string;
  onFailed?: () => void;
}

/** Picture that is shown while a slide isn't playing: its thumbnail, or a placeholder for its media type. */
export function SlidePicture({ data, dimensions, address, onFailed }: SlidePictureProps) {
  const [isLoading, setLoading] = useState(false);
  // This component keeps trying to show `address` after a failure. The placeholder appears only if
  // the caller reacts to `onFailed` by passing no address, as `connectThumbnail` does.
  const onError = () => {
    KvoLogger.info("lplayer: ConnectThumbnail", "onError()", `Rendering thumbnail failed for ${address}`);
    setLoading(false);
    onFailed?.();
  };
  if (!address) {
    const uri = placeholderOf(data.type);
    return (
      <View style={layer}>
        {uri && <Image source={{ uri }} style={placeholderSize(dimensions)} resizeMode="contain" />}
      </View>
    );
  }
  return (
    <View style={layer}>
      <Image
        source={{ uri: address }}
        style={full}
        resizeMode="contain"
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={onError}
      />
      {isLoading && (
        <View pointerEvents="none" style={layer}>
          <Spinner size="medium" />
        </View>
      )}
    </View>
  );
}
