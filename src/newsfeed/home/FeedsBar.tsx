/*
 * Fills the school's top bar for the newsfeed with a title, the learner's photo, the menu and the
 * icons for bookmarks, likes and notifications. `FeedsBar` passes navigation and user data to
 * `SchoolBar` and puts `Actions` into it as children. Guests see the same icons, but bookmarks and
 * likes lead them to the sign-in page.
 */
import type { Ref } from "react";
import { type IconName, iconConstants } from "@/assets";
import { SchoolBar } from "@/catalog";
import { isSwitchedOn } from "@/core/config";
import { builtKey, useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";
import { NotificationIcon, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";

interface BarIconProps {
  name: IconName;
  /**
   * Read out by screen readers, as the button shows an icon without text.
   */
  label: string;
  /**
   * The result is ignored, so callbacks that return a promise fit as well.
   */
  onPress: () => unknown;
}

function BarIcon({ name, label, onPress }: BarIconProps) {
  // The colour comes from the theme, so the icons change along with it.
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

function Actions({ data, callbacks }: BarProps) {
  const { t } = useTranslation("newsfeed");
  const isSignedIn = data.schoolAndUserData.sharedIsUserLoggedIn;
  // Chooses the handler at render time: the given callback for a signed-in learner, the sign-in
  // page for a guest. Notifications aren't wrapped, so they open for both.
  const forLearners = (open: () => unknown) => (isSignedIn ? open : callbacks.navigateToSignIn);
  return (
    <>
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
    </>
  );
}

/**
 * The ref goes straight on to `SchoolBar`. Its handle is what `FeedsList` calls with scroll
 * events.
 */
export function FeedsBar({ data, callbacks, ref }: BarProps & { ref: Ref<TopNavBarHandle> }) {
  // Titles come from the `product` texts, while the labels in `Actions` come from `newsfeed`.
  const { t } = useTranslation("product");
  // Without a `screenLabel`, the title is an empty string and no text is looked up.
  const { isDrawerEnabled, screenLabel, appDisplayVersion } = data.navigationData;
  const { sharedIsUserLoggedIn, sharedUserProfilePhoto } = data.schoolAndUserData;
  return (
    <SchoolBar
      ref={ref}
      title={screenLabel ? t(builtKey(screenLabel)) : ""}
      hasDrawer={isDrawerEnabled}
      onMenu={callbacks.toggleDrawer}
      clearCache={callbacks.doClearCache}
      customerConfigData={data.customerConfigData}
      appDisplayVersion={appDisplayVersion}
      isSignedIn={sharedIsUserLoggedIn}
      photo={sharedUserProfilePhoto}
      onSettings={callbacks.navigateToSettings}
      onSignIn={callbacks.navigateToSignIn}
    >
      <Actions data={data} callbacks={callbacks} />
    </SchoolBar>
  );
}
