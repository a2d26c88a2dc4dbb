import { type ComponentType, useMemo, useState } from "react";
import { View } from "react-native";
import { isMediaLive, isMediaPdf, isMediaSth, type SlideProps, useSlideState } from "../core";
import { SlidePicture } from "./SlidePicture";
import { useFileAddress } from "./useFileAddress";
import { useThumbnail } from "./useThumbnail";

const full = { flex: 1 } as const;

/**
 * Shows a slide's thumbnail until `Player` plays the slide. `Player` gets the thumbnail's URL as `data.thumbnailUrl`.
 * Without `Player`, for slides that open on a separate screen, only the thumbnail is shown.
 */
export function connectThumbnail<Props extends SlideProps>(Player?: ComponentType<Props>) {
  function SlideWithPicture(props: Props) {
    const { data, dimensions } = props;
    const state = useSlideState(data.mySlideId, (slide) => slide.state);
    const [hasFailed, setFailed] = useState(false);
    const found = useFileAddress(useThumbnail(props));
    const address = hasFailed ? undefined : found;
    const slide = useMemo(() => (address ? { ...data, thumbnailUrl: address } : data), [data, address]);

    const isClosed = state === "completed" && (isMediaPdf(data.type) || isMediaSth(data.type));
    const isStill = !Player || state === "idle" || isClosed;
    return (
      <View style={full}>
        {(isStill || isMediaLive(data.type)) && (
          <SlidePicture {...{ data, dimensions, address }} onFailed={() => setFailed(true)} />
        )}
        {Player && (!isStill || isMediaLive(data.type)) && <Player {...props} data={slide} />}
      </View>
    );
  }
  return SlideWithPicture;
}
