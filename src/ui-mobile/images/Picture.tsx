import { useEffect, useRef, useState } from "react";
import {
  Image,
  type ImageBackgroundProps,
  type ImageProps,
  type ImageStyle,
  StyleSheet,
  View,
} from "react-native";
import { useNetworkRound } from "./networkRound";

/**
 * Returns a React key for an image component. If the image hasn't loaded when the network connection returns,
 * the key changes. The component then remounts and loads the image again.
 */
export function useRetryKey(address: string): { key: number; noteArrival: () => void } {
  const round = useNetworkRound();
  const [key, setKey] = useState(round);
  const wanted = useRef(address);
  const shown = useRef<string>(undefined);
  useEffect(() => {
    wanted.current = address;
  }, [address]);
  useEffect(() => {
    if (shown.current !== wanted.current) setKey(round);
  }, [round]);
  return {
    key,
    noteArrival: () => {
      shown.current = address;
    },
  };
}

interface PictureProps extends ImageProps {
  /** The default image, which is shown if `source` can't be loaded. */
  usual?: ImageProps["source"];
}

/** An image that is loaded again when the network connection returns, if it couldn't be loaded before. */
export function Picture({ source, usual, onLoad, onError, ...props }: PictureProps) {
  const address = JSON.stringify(source);
  const { key, noteArrival } = useRetryKey(address);
  const attempt = `${key} ${address}`;
  const [failed, setFailed] = useState("");
  const isMissing = usual !== undefined && failed === attempt;
  return (
    <Image
      key={key}
      {...props}
      source={isMissing ? usual : source}
      onLoad={(event) => {
        if (!isMissing) noteArrival();
        onLoad?.(event);
      }}
      onError={(event) => {
        setFailed(attempt);
        onError?.(event);
      }}
    />
  );
}

/**
 * Renders the children on top of an image. If the image couldn't be loaded, it is loaded again when the network
 * connection returns.
 */
export function PictureBackground({ children, style, imageStyle, ...props }: ImageBackgroundProps) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style}>
      <Picture
        {...props}
        // `width` and `height` override the size of the image file, even if they are undefined. The image
        // then fills the container.
        style={[StyleSheet.absoluteFill as ImageStyle, { width, height } as ImageStyle, imageStyle]}
      />
      {children}
    </View>
  );
}
