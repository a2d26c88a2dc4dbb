import type { Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { InstitueThumbnail } from "@/catalog";
import { useTranslation } from "@/i18n";
import { feedbackOf, TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { NotificationIcon, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { CommunityProps } from "../parts/CommunityAdapter";

type BarProps = Pick<CommunityProps, "data" | "callbacks">;

function BarIcon({ name, label, onPress }: { name: string; label: string; onPress: () => unknown }) {
  const tintColor = useKittenTheme()["background-alternative-color-1"];
  return (
    <TopNavigationAction
      accessibilityLabel={label}
      icon={<Icon name={name} style={{ width: 24, height: 24, tintColor }} />}
      onPress={() => onPress()}
    />
  );
}

function Actions({ data, callbacks }: BarProps) {
  const { t } = useTranslation("newsfeed");
  const { sharedIsUserLoggedIn: isSignedIn } = data;
  return (
    <View style={styles.actions}>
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
      {!data.isDrawerEnabled &&
        (isSignedIn ? (
          <ProfileThumbnail
            imgUrl={data.sharedUserProfilePhoto}
            onThumbnailPress={callbacks.navigateToSettings}
          />
        ) : (
          <Pressable
            role="button"
            hitSlop={12}
            style={(state) => [styles.signIn, feedbackOf(state)]}
            onPress={callbacks.navigateToSignIn}
          >
            <Text status="primary">{t("common:signIn")}</Text>
          </Pressable>
        ))}
    </View>
  );
}

/** The bar over the communities: one of the school's tabs, or a page on top of another. */
export function CommunitiesBar({ data, callbacks, ref }: BarProps & { ref?: Ref<TopNavBarHandle> }) {
  const { t } = useTranslation("community");
  const actions = <Actions data={data} callbacks={callbacks} />;
  if (!data.isTab)
    return (
      <TopNavBar
        ref={ref}
        title={t("community")}
        navigationIcon="back"
        navigationAction={callbacks.navigateBack}
        accessoryRight={actions}
      />
    );
  return (
    <TopNavBar
      ref={ref}
      responsive
      title={t("communities")}
      customerConfigData={data.customerConfig}
      navigationIcon={data.isDrawerEnabled ? "menu" : "none"}
      navigationAction={callbacks.toggleDrawer}
      accessoryLeft={
        data.isDrawerEnabled ? undefined : (
          <InstitueThumbnail
            backName={t("product:myCourses")}
            clearCache={callbacks.clearCache}
            customerConfigData={data.customerConfig}
            appDisplayVersion={data.appDisplayVersion}
          />
        )
      }
      accessoryRight={actions}
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  signIn: { marginHorizontal: 8 },
});
