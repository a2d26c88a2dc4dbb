import type { Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { InstitueThumbnail } from "@/catalog";
import { isSwitchedOn } from "@/core/config";
import { builtKey, useTranslation } from "@/i18n";
import { feedbackOf, TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { NotificationIcon, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";

interface BarIconProps {
  name: string;
  label: string;
  onPress: () => unknown;
}

function BarIcon({ name, label, onPress }: BarIconProps) {
  const tintColor = useKittenTheme()["background-alternative-color-1"];
  return (
    <TopNavigationAction
      accessibilityLabel={label}
      icon={<Icon name={name} style={{ width: 24, height: 24, tintColor }} />}
      onPress={() => onPress()}
    />
  );
}

type BarProps = Pick<FeedsProps, "data" | "callbacks">;

/** Without a drawer the way to the account is here. */
function Account({ data, callbacks }: BarProps) {
  const { t } = useTranslation("common");
  const { sharedIsUserLoggedIn, sharedUserProfilePhoto } = data.schoolAndUserData;
  if (sharedIsUserLoggedIn)
    return (
      <ProfileThumbnail imgUrl={sharedUserProfilePhoto} onThumbnailPress={callbacks.navigateToSettings} />
    );
  return (
    <Pressable
      role="button"
      hitSlop={12}
      style={(state) => [styles.signIn, feedbackOf(state)]}
      onPress={callbacks.navigateToSignIn}
    >
      <Text status="primary">{t("signIn")}</Text>
    </Pressable>
  );
}

function Actions({ data, callbacks }: BarProps) {
  const { t } = useTranslation("newsfeed");
  const isSignedIn = data.schoolAndUserData.sharedIsUserLoggedIn;
  const forLearners = (open: () => unknown) => (isSignedIn ? open : callbacks.navigateToSignIn);
  return (
    <View style={styles.actions}>
      <BarIcon
        name={iconConstants.bookmarkFilled}
        label={t("bookmark_plural")}
        onPress={forLearners(callbacks.navigateToNewsfeedBookMarks)}
      />
      {isSwitchedOn(data.customerConfigData.is_like_enabled) && (
        <BarIcon
          name={iconConstants.heartFill}
          label={t("viewLikes")}
          onPress={forLearners(callbacks.navigateToNewsfeedLikes)}
        />
      )}
      <NotificationIcon
        onPress={callbacks.navigateToNotifications}
        notificationCount={data.inAppNotificationsLatestCount}
      />
      {!data.navigationData.isDrawerEnabled && <Account data={data} callbacks={callbacks} />}
    </View>
  );
}

/** The bar over the school's newsfeed. */
export function FeedsBar({ data, callbacks, ref }: BarProps & { ref: Ref<TopNavBarHandle> }) {
  const { t } = useTranslation("product");
  const { isDrawerEnabled: hasDrawer, screenLabel, appDisplayVersion } = data.navigationData;
  return (
    <TopNavBar
      ref={ref}
      responsive
      title={screenLabel ? t(builtKey(screenLabel)) : ""}
      customerConfigData={data.customerConfigData}
      navigationIcon={hasDrawer ? "menu" : "none"}
      navigationAction={callbacks.toggleDrawer}
      accessoryLeft={
        hasDrawer ? undefined : (
          <InstitueThumbnail
            backName={t("myCourses")}
            clearCache={callbacks.doClearCache}
            customerConfigData={data.customerConfigData}
            appDisplayVersion={appDisplayVersion}
          />
        )
      }
      accessoryRight={<Actions data={data} callbacks={callbacks} />}
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  signIn: { marginHorizontal: 8 },
});
