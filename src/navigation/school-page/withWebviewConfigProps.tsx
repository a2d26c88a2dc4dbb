import { type ComponentType, useMemo, useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { openExternal } from "@/core/links";
import { type AppStore, useAppStore } from "@/core/store";
import { getWebViewAddress, NativeAppEvents, TavorWebViewEvents } from "@/core/webview";
import { clipboard } from "@/platform/clipboard";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { PageRoute } from "../gate/inFront";
import { navigationGate } from "../gate/navigationGate";
import { getInitialScreensToShow } from "../plan/current";
import { navigateBack, navigateNamed } from "../service";
import type { PageEvents, SchoolPageProps } from "./SchoolPage";
import { usePageLearner } from "./usePageLearner";

const eventsOf = (store: AppStore): PageEvents => ({
  [TavorWebViewEvents.onGoBackCalled]: () => void navigateBack(),
  [NativeAppEvents.onCopyToClipboard]: ({ data }) => void clipboard.copy(String(data.text ?? "")),
  [NativeAppEvents.onCommunityOpened]: ({ data: { communitySlug } }) =>
    navigateNamed(navigatorScreens.COMMUNITY_DASHBOARD, { communityTitle: communitySlug, communitySlug }),
  // The learner may have changed data on the web page, so the app's cached data is stale.
  [TavorWebViewEvents.navigate]: ({ data }) => {
    void store.doClearCache();
    navigateNamed(data.navigatorScreen, data.navigationParams);
  },
  [NativeAppEvents.onOpenLinkInBrowser]: ({ params }) => void openExternal(params.url),
});

export interface WebviewConfigProps {
  webviewProps: SchoolPageProps;
  /** Whether the page was opened from a screen of the dashboard. */
  fromBottomBar: boolean;
}

function useWebviewProps(path: string, extraQuery: string): WebviewConfigProps {
  const store = useAppStore();
  const { isDarkMode } = useTavoroCtx();
  const ground = useKittenTheme()["background-basic-color-2"];
  const [fromBottomBar] = useState(() => {
    const current = store.selectNavigationCurrentScreen();
    return getInitialScreensToShow().initialScreens.some(({ screenName }) => screenName === current);
  });
  const learner = usePageLearner();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new URL would reload the page
  const address = useMemo(() => {
    const query = `fromBottomBar=${fromBottomBar ? 1 : 0}&dynamicNavigation=true`;
    const page = getCustomerConfig().WEB_URL + path;
    return getWebViewAddress(page, query, { ...learner, userId: learner.userId || "0" }, isDarkMode);
  }, [learner]);
  const style = isDarkMode && { backgroundColor: ground };
  return {
    fromBottomBar,
    webviewProps: { address: `${address}&${extraQuery}`, events: eventsOf(store), style },
  };
}

/**
 * Creates a screen that shows a page of the school's website. A learner who is signed in to the app is also
 * signed in on this page.
 */
export function withWebviewConfigProps<Props extends { route?: PageRoute }>(
  Page: ComponentType<Props & WebviewConfigProps>,
  path: string,
  extraQuery = "",
): ComponentType<Props> {
  return navigationGate((props: Props) => <Page {...useWebviewProps(path, extraQuery)} {...props} />);
}
