/*
 * Shows a PDF document, resumes it at the stored page and reports what happens to the player
 * store. Loading ends the spinner and stores the number of pages, each page change stores the
 * progress, and a fault is classified, logged and stored before the player closes. Alongside,
 * `useBandwidth` times the download from the first render until the document has loaded, failed or
 * exceeded the time limit.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { mediaType } from "@/core/enums";
import { openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { type PdfFault, PdfView } from "@/platform/pdf";
import { Spinner } from "@/ui-mobile/loading";
import {
  addEvent,
  errorType,
  eventType,
  getNetworkState,
  networkState,
  playerError,
  playerMetaData,
  playerProgress,
  updateBandwidthData,
  usePlayerStore,
} from "../../core";
import type { FramedSlideProps, ReadySlideProps } from "../../gates";
import { logLinesOf } from "../logLines";
import { toErrorDesc } from "./faults";

const PATIENCE_MS = 30_000;
const over = {
  position: "absolute",
  inset: 0,
  alignItems: "center",
  justifyContent: "center",
} as const;

/** Records the bandwidth of the document's download, or 0 if the download takes too long. */
function useBandwidth() {
  const [openedAt] = useState(Date.now);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    timer.current = setTimeout(() => updateBandwidthData(0), PATIENCE_MS);
    // Without this, the timer could still record a bandwidth of 0 after the player has been
    // closed.
    return () => clearTimeout(timer.current);
  }, []);
  return {
    end: () => clearTimeout(timer.current),
    note(bytes: number) {
      const seconds = (Date.now() - openedAt) / 1000;
      // The result is in megabits per second: 5,000,000 bytes in 4 seconds are 40 megabits, so 10
      // is recorded. An unknown size records nothing.
      if (bytes > 0) updateBandwidthData(seconds > 0 ? (bytes * 8) / 1e6 / seconds : 0);
    },
  };
}

/** Shows a document. The current page is stored as the progress of the slide. */
export function PdfPlayer(props: ReadySlideProps & FramedSlideProps) {
  const { data, params, theme } = props;
  const { mySlideId: slide } = data;
  const { dispatch, getState } = usePlayerStore();
  const [isLoading, setLoading] = useState(true);
  // Read once, because `onPage` keeps changing `currentTime` and the view's first page must not
  // follow it. A stored 0 means page 1.
  const [firstPage] = useState(() => getState().playerState[slide].currentTime || 1);
  const bandwidth = useBandwidth();
  useEffect(() => addEvent(eventType.SLIDE_VIEWED, `P${slide}`), [slide]);

  // A document of type `DCF_PDF` is opened by its plain address, even if there are query
  // parameters.
  const isSigned = params.queryparams && data.type !== mediaType.DCF_PDF;
  const onLoad = (pages: number) => {
    const { datasize } = getState().playerState[slide];
    setLoading(false);
    dispatch(playerMetaData(slide, datasize, pages, [], []));
    bandwidth.note(datasize);
    bandwidth.end();
  };
  const onPage = (page: number, pages: number) => {
    dispatch(playerProgress(slide, { currentTime: page }));
    // This runs whenever the last page is reported, so returning to it calls `onCompleted` again.
    if (page === pages) props.onCompleted();
  };
  const onFault = (fault: PdfFault) => {
    // Faults that arrive while the overlay player isn't active are ignored, so they neither store
    // an error nor close anything.
    if (!props.isOverlayPlayerActive()) return;
    const isOnline = data.origuri.startsWith("http");
    const hasNetwork = getNetworkState() !== networkState.NETWORK_OFFLINE;
    const error = toErrorDesc(fault, { isOnline, hasNetwork });
    // Looks up the name of the numeric error type for the log.
    const [kind = ""] = Object.entries(errorType).find(([, type]) => type === error.errType) ?? [];
    KvoLogger.info("lplayer: PdfPlayer", "onError()", logLinesOf(kind, error));
    dispatch(playerError(slide, error, data.uri));
    // Stops the timer, so that a failed download isn't recorded as a slow one.
    bandwidth.end();
    props.closeOnError();
    addEvent(eventType.SLIDE_ERROR, `P${slide}`);
  };
  return (
    <View style={{ flex: 1 }}>
      <PdfView
        uri={isSigned ? `${data.uri}?${params.queryparams}` : data.uri}
        firstPage={firstPage}
        background={theme.slide.readerBackgroundColor}
        onLoad={onLoad}
        onPage={onPage}
        onLink={(address) => void openExternal(address)}
        onFault={onFault}
      />
      {isLoading && (
        <View pointerEvents="none" style={over}>
          <Spinner size="medium" />
        </View>
      )}
    </View>
  );
}
