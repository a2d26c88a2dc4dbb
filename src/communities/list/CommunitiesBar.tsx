/*
 * Builds the top bar of the communities list in one of two layouts. As a tab, the list gets the
 * school's bar with the drawer and account settings; otherwise it gets a plain bar with a back
 * button. Both contain the same action icons and pass on `ref`, through which the list moves the
 * bar while scrolling.
 */
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { AccountAction, SchoolBar } from "@/catalog";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";
import { NotificationIcon, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { CommunityProps } from "../parts/CommunityAdapter";

type BarProps = Pick<CommunityProps, "data" | "callbacks">;

/**
 * Icon button whose `label` is read out by screen readers, since the icon has no text. `onPress`
 * is wrapped so that the callbacks don't receive the press event as an argument.
 */
function BarIcon({ name, label, onPress }: { name: IconName; label: string; onPress: () => unknown }) {
  const tintColor = useKittenTheme()["background-alternative-color-1"];
  return (
    <TopNavigationAction
      accessibilityLabel={label}
      icon={<Icon name={name} style={{ width: 24, height: 24, tintColor }} />}
      onPress={() => onPress()}
    />
  );
}

/**
 * Shows nothing to visitors who aren't signed in. Bookmarks and likes appear in both layouts, but
 * notifications only if the list is a tab.
 */
function Actions({ data, callbacks }: BarProps) {
  const { t } = useTranslation("newsfeed");
  const { sharedIsUserLoggedIn: isSignedIn } = data;
  return (
    <>
      {isSignedIn && (
        <>
          <BarIcon
            name={iconConstants.bookmarkFilled}
            label={t("bookmark_plural")}
            onPress={callbacks.navigateToCommunityBookmarks}
          />
          <BarIcon
            name={iconConstants.heartFill}
            label={t("viewLikes")}
            onPress={callbacks.navigateToCommunityLikes}
          />
        </>
      )}
      {isSignedIn && data.isTab && (
        <NotificationIcon
          onPress={callbacks.navigateToNotifications}
          notificationCount={data.inAppNotificationsLatestCount}
        />
      )}
    </>
  );
}

/** Top bar of the communities list. Its layout depends on whether the list is a tab in the app's tab bar. */
export function CommunitiesBar({ data, callbacks, ref }: BarProps & { ref?: Ref<TopNavBarHandle> }) {
  const { t } = useTranslation("community");
  const actions = <Actions data={data} callbacks={callbacks} />;
  // Shared by both layouts, so that signing in and opening the settings work the same in each.
  const account = {
    isSignedIn: data.sharedIsUserLoggedIn,
    photo: data.sharedUserProfilePhoto,
    onSettings: callbacks.navigateToSettings,
    onSignIn: callbacks.navigateToSignIn,
  };
  // Opened from another screen, the list needs a way back. The account button appears here only if
  // the app has no drawer.
  if (!data.isTab)
    return (
      <TopNavBar
        ref={ref}
        title={t("community")}
        navigationIcon="back"
        navigationAction={callbacks.navigateBack}
        accessoryRight={
          <View style={styles.actions}>
            {actions}
            {!data.isDrawerEnabled && <AccountAction {...account} />}
          </View>
        }
      />
    );
  // `account` is spread first, so the props after it would win if a name occurred in both.
  return (
    <SchoolBar
      {...account}
      ref={ref}
      title={t("communities")}
      hasDrawer={data.isDrawerEnabled}
      onMenu={callbacks.toggleDrawer}
      clearCache={callbacks.clearCache}
      customerConfigData={data.customerConfig}
      appDisplayVersion={data.appDisplayVersion}
    >
      {actions}
    </SchoolBar>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: "row", alignItems: "center" } });
