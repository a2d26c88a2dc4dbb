import { useCallback, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { openExternal } from "@/core/links";
import { useAppStore } from "@/core/store";
import { safeJsonParse } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { getNavigationConfigs, moveReporter, type PageProps, useBackKey, WebPage } from "@/navigation";
import type { PageMessage } from "@/platform/webview";
import { Colors } from "@/ui-mobile/legacy";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

/** Returns false for mail addresses, phone numbers and the like, and opens them outside the app. */
function staysInPage(url: string): boolean {
  if (/^(https?|about):/i.test(url)) return true;
  void openExternal(url);
  return false;
}

/**
 * Returns a function that goes back to the app's first screen. If a link has started the app, the first
 * screen isn't open yet. It then replaces the web page.
 */
function useLeave(navigation: PageProps<"deepLinkWeb">["navigation"]) {
  const store = useAppStore();
  const hasLeft = useRef(false);
  return useCallback(() => {
    if (hasLeft.current) return true;
    hasLeft.current = true;
    const { dashboard } = getNavigationConfigs(store.selectSharedIsUserLoggedIn());
    const { routeName, params } = dashboard.initialRouteToNavigate;
    navigation.popTo<string>(routeName, params);
    return true;
  }, [navigation, store]);
}

/** Shows a web page for links that no screen of the app can handle. */
export default function DeeplinkWebview({ navigation, route: { params } }: PageProps<"deepLinkWeb">) {
  const uri = String(params?.uri ?? "");
  const { t } = useTranslation("common");
  const leave = useLeave(navigation);
  useBackKey(leave);

  const hear = useCallback(
    ({ text }: PageMessage) => {
      const url = safeJsonParse<{ url?: unknown }>(text)?.url;
      if (url !== uri && url === `${getCustomerConfig().WEB_URL}/learn`) leave();
    },
    [uri, leave],
  );
  return (
    <View style={styles.page}>
      <TopNavBar title={t("explore")} navigationIcon="back" alignment="start" navigationAction={leave} />
      <WebPage
        source={{ uri }}
        testID="web-page"
        script={moveReporter}
        isCacheEnabled={false}
        onMessage={hear}
        shouldOpen={staysInPage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.appBackground },
});
