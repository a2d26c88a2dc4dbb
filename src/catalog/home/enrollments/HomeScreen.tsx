/*
 * Lays out the navigation bar, an optional banner and the list of the learner's products. Scroll
 * events travel from the list through a ref to the bar, without state, so scrolling doesn't render
 * this component again.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { NotificationIcon, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { hasOwnApp, MainBar, OwnAppBanner } from "../../main-screen";
import type { HomeProps } from "../HomeFunction";
import { EnrollmentList } from "./EnrollmentList";

/** The learner's own products. */
export function HomeScreen({ data, callbacks }: HomeProps) {
  const bar = useRef<TopNavBarHandle>(null);
  // One value controls both the banner and the list's top spacer. If they disagreed, the list
  // would start beneath the bar or leave a second gap.
  const hasBanner = hasOwnApp(data.customerConfigData);
  return (
    <Layout level="4" style={styles.page}>
      <MainBar ref={bar} data={data} callbacks={callbacks}>
        <NotificationIcon
          onPress={callbacks.navigateToNotifications}
          notificationCount={data.inAppNotificationsLatestCount}
        />
      </MainBar>
      {hasBanner && <OwnAppBanner {...data.customerConfigData} />}
      <EnrollmentList
        isPellumoBannerEnabled={hasBanner}
        onScrollFunction={(event) => bar.current?.handleScroll(event)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
