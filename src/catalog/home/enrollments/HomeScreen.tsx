import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { MOBILE_APPS } from "@/core/constants";
import { openExternal } from "@/core/links";
import { useTranslation } from "@/i18n";
import { device } from "@/platform/device";
import { BannerCard } from "@/ui-mobile/bars";
import { Layout } from "@/ui-mobile/controls";
import { useTheme } from "@/ui-mobile/theme";
import { NotificationIcon, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { HomeBar } from "../HomeBar";
import type { HomeProps } from "../HomeFunction";
import { EnrollmentList } from "./EnrollmentList";

/** Whether a school that is shown in the app for many schools has one of its own for this phone. */
export function hasOwnApp({ IS_PELLUMO_APP, mobile_apps }: Partial<CustomerConfig>): boolean {
  const own = device.isIos ? MOBILE_APPS.IOS_APP : MOBILE_APPS.ANDROID_APP;
  return Boolean(IS_PELLUMO_APP && (mobile_apps === own || mobile_apps === MOBILE_APPS.IOS_AND_ANDROID_APP));
}

function OwnAppBanner({ NAME: schoolName, android_app_link, ios_app_link }: CustomerConfig) {
  const { t } = useTranslation("common");
  const link = device.isIos ? ios_app_link : android_app_link;
  return (
    <BannerCard
      variant="gridViewBanner"
      text={t("brandedAppBannerText", { schoolName })}
      buttonOneText={link ? t("download") : undefined}
      buttonOneAction={() => openExternal(link)}
      style={styles.banner}
    />
  );
}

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
      <HomeBar ref={bar} data={data} callbacks={callbacks}>
        <NotificationIcon
          onPress={callbacks.navigateToNotifications}
          notificationCount={data.inAppNotificationsLatestCount}
        />
      </HomeBar>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, banner: { marginTop: 50 } });
