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
 * For a view of a picture that can't try again: the key makes it new when there is a network once more and the picture
 * has not come before.
 */
export function useAsked(address: string): { key: number; noteArrival: () => void } {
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
  /** Drawn in place of a picture that can't be loaded. */
  usual?: ImageProps["source"];
}

/** A picture by its address, which comes late where there was no network. */
export function Picture({ source, usual, onLoad, onError, ...props }: PictureProps) {
  const address = JSON.stringify(source);
  const { key, noteArrival } = useAsked(address);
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

/** The same behind what stands inside. */
export function PictureBackground({ children, style, imageStyle, ...props }: ImageBackgroundProps) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style}>
      <Picture
        {...props}
        // A picture's own size would win over that of its place.
        style={[StyleSheet.absoluteFill as ImageStyle, { width, height } as ImageStyle, imageStyle]}
      />
      {children}
    </View>
  );
}
