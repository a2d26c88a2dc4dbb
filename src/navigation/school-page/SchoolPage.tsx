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
  /** The complete URL, including the learner's data. */
  address: string;
  /**
   * Handlers for events that the page sends, by event name. By default, the page's event for going back does the same
   * as the back key.
   */
  events?: PageEvents;
  /** Called when the learner leaves the screen. By default, the app goes back to the previous screen. */
  onLeave?: () => unknown;
  /** Whether the page is notified when the app goes to the background. */
  hearsOfBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a page of the school's website as a screen. The back key first goes back inside the web view. */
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
      // Mounts a new web view whenever the URL changes, for example for another learner, so that the back key can't
      // lead to the previous learner's page.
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
