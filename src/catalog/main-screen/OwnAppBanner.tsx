import { StyleSheet } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { MOBILE_APPS } from "@/core/constants";
import { openExternal } from "@/core/links";
import { useTranslation } from "@/i18n";
import { device } from "@/platform/device";
import { topNavBar } from "@/ui-mobile/sizes";
import { BannerCard } from "./BannerCard";

/** In the multi-institute app: whether the school also has an app of its own for this operating system. */
export function hasOwnApp({ IS_PELLUMO_APP, mobile_apps }: Partial<CustomerConfig>): boolean {
  const own = device.isIos ? MOBILE_APPS.IOS_APP : MOBILE_APPS.ANDROID_APP;
  return Boolean(IS_PELLUMO_APP && (mobile_apps === own || mobile_apps === MOBILE_APPS.IOS_AND_ANDROID_APP));
}

/** A banner with a link to the school's own app, right below the navigation bar of a main screen. */
export function OwnAppBanner({ NAME: schoolName, android_app_link, ios_app_link }: CustomerConfig) {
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

const styles = StyleSheet.create({ banner: { marginTop: topNavBar.HEIGHT } });
