/*
 * Renders the school bar above a scrollable column of configured widgets. A failed newsfeed fetch
 * replaces the whole screen with an error. If the widgets take up no height and one of them has
 * failed, an error with a retry button for the widgets appears instead of a blank page. The
 * measured height is kept in local state, and the scroll position goes to the bar through its ref.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { getWidgetType, hasWidgetFailed, SchoolBar, type ScreenWidgetHeader } from "@/catalog";
import { fetchStatus } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { useAppStore } from "@/core/store";
import { ClearCache } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { HeaderWidgets } from "../parts/HeaderWidgets";

/** A main screen that contains only widgets. The school configures the widgets and their order. */
export function WidgetDashboard({ data, callbacks }: NewsfeedProps) {
  const bar = useRef<TopNavBarHandle>(null);
  const { doRetryWidgets } = useAppStore();
  // Set from the measured height of the widget area. It starts as `false`, so no error flashes up
  // before the first layout.
  const [isEmpty, setEmpty] = useState(false);
  const header = useScreenOf("widgetDashboard").header as ScreenWidgetHeader | undefined;
  const { feeds } = callbacks;
  const { newsfeedError, sharedIsUserLoggedIn, sharedUserProfilePhoto } = data.newsfeedData;
  // Must stay below the hooks, since React needs the same hooks in the same order on every render.
  if (data.newsfeedFetchStatus === fetchStatus.FAILED)
    return (
      <Layout level="4" style={styles.page}>
        <ErrorComponent errorBody={newsfeedError?.errorMessage} refresh={() => callbacks.onErrorRefresh()} />
      </Layout>
    );
  const { widgetData } = data;
  // Both conditions are needed. A height of 0 alone may just mean that the widgets have nothing to
  // show yet, and a failed widget beside visible ones leaves the page usable. One failed key in
  // `order` is enough.
  const isBlank =
    isEmpty && widgetData && header?.order?.some((key) => hasWidgetFailed(getWidgetType(key), widgetData));
  KvoLogger.info("newsfeed: Homeboard", "render()", "Rendering - Homeboard component ");
  // The error sits outside the measured view. Inside it, the error itself would give the view a
  // height, which would reset `isEmpty` and hide the error again.
  return (
    <Layout level="4" style={styles.page}>
      <SchoolBar
        ref={bar}
        hasDrawer={data.isDrawerEnabled}
        onMenu={feeds.onHandleMenu}
        clearCache={feeds.onClearCache}
        customerConfigData={data.customerConfigData}
        appDisplayVersion={data.appDisplayVersion}
        isSignedIn={sharedIsUserLoggedIn}
        photo={sharedUserProfilePhoto}
        onSettings={feeds.navigateToSettings}
        onSignIn={feeds.navigateToSignIn}
      >
        <ClearCache doClearCache={feeds.onClearCache} />
      </SchoolBar>
      <ScrollView
        onScroll={(event) => bar.current?.handleScroll(event)}
        scrollEventThrottle={16}
        contentContainerStyle={styles.belowBar}
      >
        <View onLayout={({ nativeEvent: { layout } }) => setEmpty(layout.height === 0)}>
          <HeaderWidgets header={header} />
        </View>
        {isBlank && <ErrorComponent refresh={doRetryWidgets} />}
      </ScrollView>
    </Layout>
  );
}

/**
 * The padding equals the height of the bar, so the first widget starts below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  belowBar: { paddingTop: topNavBar.HEIGHT },
});
