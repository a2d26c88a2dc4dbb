import { useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type PageToAppMessage, readPageMessage, TavorWebViewEvents } from "@/core/webview";
import type { PageMessage, WebFrameHandle } from "@/platform/webview";
import { useBackKey } from "../leaving/useBackKey";
import { navigateBack } from "../service";
import { moveReporter } from "./moveReporter";
import { useLinksOut } from "./useLinksOut";
import { useBackgroundSignal, useResizeSignal } from "./usePageSignals";
import { WebPage } from "./WebPage";

export type PageEvents = Partial<Record<string, (message: PageToAppMessage) => void>>;

export interface SchoolPageProps {
  /** The whole address, with what the page is told of the learner. */
  address: string;
  /** What the page may ask of the app, by the event's name. Asked to go back, it does what the back key does. */
  events?: PageEvents;
  /** Leaves the screen. */
  onLeave?: () => unknown;
  /** The page wants to know when the learner leaves the app. */
  hearsOfBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A page of the school's web classroom in place of a screen of the app's own. Back first goes back inside it. */
export function SchoolPage({
  address,
  events,
  onLeave = navigateBack,
  hearsOfBackground = false,
  style,
}: SchoolPageProps) {
  const frame = useRef<WebFrameHandle>(null);
  const canGoBack = useRef(false);
  const goBack = () => {
    if (canGoBack.current && frame.current) frame.current.goBack();
    else onLeave();
    return true;
  };
  useBackKey(goBack);
  useResizeSignal(frame);
  useBackgroundSignal(frame, hearsOfBackground);

  const hear = (message: PageMessage) => {
    canGoBack.current = Boolean(message.canGoBack);
    const told = readPageMessage(message);
    const known: PageEvents = { [TavorWebViewEvents.onGoBackCalled]: goBack, ...events };
    if (told?.event && Object.hasOwn(known, told.event)) known[told.event]?.(told);
  };
  return (
    <WebPage
      // Another address starts a new frame, so that the back key never leads to the page of another learner.
      key={address}
      ref={frame}
      testID="school-page"
      source={{ uri: address }}
      style={style}
      script={moveReporter}
      onMessage={hear}
      onNavigation={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      shouldOpen={useLinksOut(frame)}
      onLeave={onLeave}
    />
  );
}
