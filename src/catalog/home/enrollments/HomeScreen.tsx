import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Layout } from "@/ui-mobile/controls";
import { useTheme } from "@/ui-mobile/theme";
import { NotificationIcon, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { hasOwnApp, MainBar, OwnAppBanner } from "../../main-screen";
import type { HomeProps } from "../HomeFunction";
import { EnrollmentList } from "./EnrollmentList";

/** The learner's own products. */
export function HomeScreen({ data, callbacks }: HomeProps) {
  const { sx } = useTheme();
  const bar = useRef<TopNavBarHandle>(null);
  const hasBanner = hasOwnApp(data.customerConfigData);
  return (
    <Layout level="4" style={styles.page}>
      {hasBanner && <OwnAppBanner {...data.customerConfigData} />}
      <View style={[styles.page, sx({ marginHorizontal: 2 })]}>
        <EnrollmentList
          isPellumoBannerEnabled={hasBanner}
          onScrollFunction={(event) => bar.current?.handleScroll(event)}
        />
      </View>
      <MainBar ref={bar} data={data} callbacks={callbacks}>
        <NotificationIcon
          onPress={callbacks.navigateToNotifications}
          notificationCount={data.inAppNotificationsLatestCount}
        />
      </MainBar>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
