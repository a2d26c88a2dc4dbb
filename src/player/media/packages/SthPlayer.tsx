/*
 * Shows an article or a learning package in a web view and passes its completion or failure on to
 * the lesson. `usePage` supplies the address, at once for online slides, but for a package on the
 * device only after a host page has been written next to it. `begin` ends the waiting when the
 * page has loaded. Errors from preparing the files and from the web view both go through
 * `onFault`, which closes the player.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { mediaType } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { isRecord, safeJsonParse } from "@/core/utils";
import { files, toPath } from "@/platform/files";
import { WebFrame, type WebFrameHandle } from "@/platform/webview";
import { Spinner } from "@/ui-mobile/loading";
import {
  addEvent,
  type ErrorDesc,
  errorType,
  eventType,
  getNetworkState,
  networkState,
  playerError,
  updateBandwidthData,
  usePlayerStore,
} from "../../core";
import type { FramedSlideProps, ReadySlideProps } from "../../gates";
import { logLinesOf } from "../logLines";
import { isArticle, localHostPage, pageOf } from "./address";
import { getJSCodeForEndOfPageDetection } from "./endOfPage";
import { followLinkOut } from "./linksOut";
import { getSthHtml, isContentAddress } from "./settings";

const PATIENCE_MS = 15_000;
const NO_CODE = -1;
const layer = { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center" } as const;

type SthProps = ReadySlideProps & FramedSlideProps;

const isOnDevice = ({ origuri }: SthProps["data"]) => origuri.startsWith("file://");
/**
 * Gives a number from 1000 to 9999. `pageOf` uses it only for articles, where a changed URL avoids
 * an old cached copy.
 */
const drawVersion = () => 1000 + Math.floor(Math.random() * 9000);

/**
 * A downloaded learning package (such as SCORM) is shown in a frame of another web page. This function writes
 * that page next to the package, so that the web view can load both.
 */
async function openStoredPage({ data, params }: SthProps) {
  // A file path has no query string, so it is cut off here. The launch parameters of Tin Can
  // packages aren't lost, because they are read from `origuri`.
  const [address] = data.uri.split("?");
  const path = toPath(address) ?? address;
  // The host page must exist before the web view gets its address. For a package that starts at
  // `/a/b/index.html`, it is written to `/a/b/sthPlayer/sthPlayer`.
  await files.write(localHostPage(path), getSthHtml());
  const uri = await files.getPageAddress(path);
  return pageOf({ data: { ...data, uri }, params }, drawVersion());
}

function usePage(props: SthProps, onFault: (text: string) => void) {
  const isStored = isOnDevice(props.data);
  // An online slide has its page in the first render. The initializer also draws the version only
  // once, since a new version on each render would reload the article.
  const [page, setPage] = useState(() => (isStored ? undefined : pageOf(props, drawVersion())));
  // Preparing the files can fail several renders later, so the effect takes the error function
  // from this ref instead of using an outdated one.
  const latest = useRef({ props, onFault });
  latest.current = { props, onFault };
  useEffect(() => {
    if (!isStored) return;
    openStoredPage(latest.current.props).then(setPage, (error) => latest.current.onFault(String(error)));
  }, [isStored]);
  return page;
}

/** Records a bandwidth of 0 if the first page doesn't load in time. */
function useLoadTimer() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // This only records the bandwidth. The page goes on loading and the spinner stays.
    timer.current = setTimeout(() => updateBandwidthData(0), PATIENCE_MS);
    return () => clearTimeout(timer.current);
  }, []);
  return () => clearTimeout(timer.current);
}

function toErrorDesc(text: string, code: number, origin: string): ErrorDesc {
  const isLost = origin.startsWith("http") && getNetworkState() === networkState.NETWORK_OFFLINE;
  return {
    errType: isLost ? errorType.INTERNET_EXCEPTION : errorType.HTML_PLAYER_EXCEPTION,
    errCode: code,
    subErrCode: -1,
    errString: text,
    funcName: "html-player",
    exceptionTrace: text,
  };
}

/**
 * Whether the web view may open a URL. Learning packages (HTML, SCORM or Tin Can) can open any page. If an
 * article links to another site, the link opens outside the app.
 */
function mayOpen(data: SthProps["data"], address: string): boolean {
  // Here only the scheme counts, so a package can't open a `mailto:` address, for example.
  // Articles also take this branch for `about:` addresses, which would otherwise be treated as
  // links to another site.
  if (!isArticle(data) || address.startsWith("about:"))
    return /^(https?|file|about|blob|data):/i.test(address);
  // The school's content stays in the web view. For other addresses the answer is false, so the
  // article remains visible while the link opens elsewhere.
  if (isContentAddress(address)) return true;
  void followLinkOut(address);
  return false;
}

/**
 * A page can send any text, so text that isn't a JSON object with the event `completed` is
 * ignored.
 */
const isCompletion = (text: string) => {
  const message = safeJsonParse(text);
  return isRecord(message) && message.event === "completed";
};

/** Shows an article or a learning package (such as SCORM) in a web view. */
export function SthPlayer(props: SthProps) {
  const { data, theme } = props;
  const { mySlideId: slide, type } = data;
  const { dispatch } = usePlayerStore();
  const [isLoading, setLoading] = useState(true);
  const endTimer = useLoadTimer();
  const backgroundColor = theme.slide.readerBackgroundColor;
  useEffect(() => addEvent(eventType.SLIDE_VIEWED, `S${slide}`), [slide]);

  const onFault = (text: string, code = NO_CODE) => {
    // A fault that arrives after the overlay player has become inactive is dropped before it is
    // stored or closes anything.
    if (!props.isOverlayPlayerActive()) return;
    const error = toErrorDesc(text, code, data.origuri);
    KvoLogger.info("lplayer: STHPlayer", "onError()", logLinesOf("HTML_PLAYER_EXCEPTION", error));
    dispatch(playerError(slide, error, data.uri));
    // Without this, a page that failed early would later also be recorded as a bandwidth of 0.
    endTimer();
    props.closeOnError();
    addEvent(eventType.SLIDE_ERROR, `S${slide}`);
  };
  const page = usePage(props, onFault);
  const frame = useRef<WebFrameHandle>(null);
  const isHtml = type === mediaType.UNENCRYPTED_HTML || type === mediaType.DCF_HTML;
  // Both `onReady` and `onLoadEnd` call this, so it must cope with running twice for one page.
  const begin = () => {
    setLoading(false);
    endTimer();
    // Only the two HTML types get this script. Slides of other types complete only if their page
    // sends the message itself.
    if (isHtml) frame.current?.runScript(getJSCodeForEndOfPageDetection());
  };
  KvoLogger.info("lplayer: STHPlayer", "render()", "Rendering - STHPlayer component");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      {page && (
        <WebFrame
          ref={frame}
          testID="package"
          source={{ uri: page.address }}
          isCacheEnabled={page.isCacheEnabled}
          needsSuccess
          readsFiles={isOnDevice(data)}
          style={{ flex: 1, backgroundColor }}
          onMessage={({ text }) => isCompletion(text) && props.onCompleted()}
          onReady={begin}
          onLoadEnd={begin}
          onError={onFault}
          shouldOpen={(address) => mayOpen(data, address)}
        />
      )}
      {isLoading && (
        <View pointerEvents="none" style={layer}>
          <Spinner size="medium" />
        </View>
      )}
    </View>
  );
}
