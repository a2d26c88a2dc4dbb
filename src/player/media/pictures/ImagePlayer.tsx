/*
 * Shows a picture that can be zoomed, and reports its start, completion and errors. The address
 * gets its query string first and then passes through `useFileAddress`; the picture is rendered
 * once that gives a result. Loading completes the lesson, hides the spinner and notes the load
 * time, while a failure stores an error for the slide instead.
 */
import { useEffect, useRef, useState } from "react";
import { Image, View } from "react-native";
import { KvoLogger, withoutQuery } from "@/core/log";
import { ZoomView } from "@/platform/zoom";
import { Spinner } from "@/ui-mobile/loading";
import { startNoticeOf } from "../../controls";
import {
  addEvent,
  type ErrorDesc,
  errorType,
  eventType,
  getNetworkState,
  networkState,
  playerError,
  usePlayerStore,
} from "../../core";
import { type ReadySlideProps, useFileAddress } from "../../gates";
import { logLinesOf } from "../logLines";
import { useLoadTime } from "./useLoadTime";
import { useZoom } from "./useZoom";

const over = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;

/** Reports that the picture has been opened. */
function useStart({ data, params, callbacks }: ReadySlideProps) {
  // The ref keeps the function of the first render, so the start is reported once per mount, with
  // the props of that moment, even if later renders pass new ones.
  const start = useRef(() => {
    addEvent(eventType.SLIDE_VIEWED, `I${data.mySlideId}`);
    callbacks.notifyOnPlayerPlayStarted?.(
      startNoticeOf(params, { myType: data.type, mySlideId: data.mySlideId }),
    );
  });
  useEffect(() => start.current(), []);
}

function toErrorDesc(text: string, origin: string): ErrorDesc {
  // A local file doesn't need the network, so its failure counts as a picture error even while the
  // device is offline.
  const isOffline = origin.startsWith("http") && getNetworkState() === networkState.NETWORK_OFFLINE;
  // The error text may contain the signed URL. Its query string gives access to the file, so it is removed.
  const said = withoutQuery(text);
  return {
    errType: isOffline ? errorType.INTERNET_EXCEPTION : errorType.IMAGE_PLAYER_EXCEPTION,
    errCode: -1,
    subErrCode: -1,
    errString: said,
    funcName: "image-player",
    exceptionTrace: said,
  };
}

const addressOf = ({ data: { uri }, params: { queryparams } }: ReadySlideProps) =>
  queryparams && !uri.startsWith("file://") ? `${uri}?${queryparams}` : uri;

export function ImagePlayer(props: ReadySlideProps) {
  const { data, callbacks, dimensions } = props;
  const { mySlideId: slide, origuri } = data;
  const { dispatch, getState } = usePlayerStore();
  const [isLoading, setLoading] = useState(true);
  const loadTime = useLoadTime();
  const zoom = useZoom(slide);
  const uri = useFileAddress(addressOf(props));
  useStart(props);

  const onLoad = () => {
    // A picture has nothing to play through, so the lesson counts as completed as soon as the
    // picture is visible.
    callbacks.onLessonCompleted?.();
    setLoading(false);
    // The size is read from the store at this moment, not from the render in which the handler was
    // created.
    loadTime.note(getState().playerState[slide].datasize);
  };
  const onError = (text: string) => {
    // The original address decides whether the network matters, because `uri` may differ from it.
    const error = toErrorDesc(text, origuri);
    const lines = logLinesOf("IMAGE_PLAYER_EXCEPTION", error);
    KvoLogger.info("lplayer: ImagePlayer", "onError()", lines);
    dispatch(playerError(slide, error, data.uri));
    // Ends the measurement without noting a size, since nothing was loaded.
    loadTime.end();
    addEvent(eventType.SLIDE_ERROR, `I${slide}`);
  };
  KvoLogger.info(
    "lplayer: ImagePlayer",
    "render()",
    `Rendering - ImagePlayer component for slide ${slide} Uri is ${withoutQuery(data.uri)}`,
  );
  return (
    <View style={{ flex: 1 }}>
      <ZoomView {...dimensions} {...zoom} minScale={1} maxScale={5}>
        {uri && (
          <Image
            source={{ uri, cache: "force-cache" }}
            style={dimensions}
            resizeMode="contain"
            onLoad={onLoad}
            onError={({ nativeEvent }) => onError(String(nativeEvent.error ?? ""))}
          />
        )}
      </ZoomView>
      {isLoading && (
        <View pointerEvents="none" style={over}>
          <Spinner size="medium" />
        </View>
      )}
    </View>
  );
}
