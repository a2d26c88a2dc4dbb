/*
 * Draws the top bar of a main screen in one of two layouts, chosen by `hasDrawer`. With a drawer,
 * the left has a menu button and the right holds just the caller's actions. Without one, the
 * school's thumbnail replaces the menu button and an account control follows the actions. That
 * control is the profile picture for signed-in learners and a sign-in button for visitors.
 */
import type { ReactNode, Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { InstitueThumbnail } from "@/catalog";
import type { CustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { feedbackOf } from "@/ui-mobile/controls";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";

interface AccountProps {
  isSignedIn: boolean;
  photo?: string | null;
  onSettings: () => unknown;
  onSignIn: () => unknown;
}

function Account({ isSignedIn, photo, onSettings, onSignIn }: AccountProps) {
  const { t } = useTranslation("common");
  if (isSignedIn) return <ProfileThumbnail imgUrl={photo} onThumbnailPress={onSettings} />;
  return (
    <Pressable
      role="button"
      hitSlop={12}
      style={(state) => [styles.signIn, feedbackOf(state)]}
      onPress={onSignIn}
    >
      <Text status="primary">{t("signIn")}</Text>
    </Pressable>
  );
}

/**
 * Extends the account props because the bar spreads its remaining props into `Account`. A prop
 * that `SchoolBar` takes out in its parameter list no longer reaches `Account` that way.
 */
interface SchoolBarProps extends AccountProps {
  title?: string;
  hasDrawer: boolean;
  onMenu: () => void;
  clearCache: () => Promise<unknown>;
  customerConfigData: CustomerConfig;
  appDisplayVersion: string;
  /** What can be done here. */
  children: ReactNode;
  /**
   * Handed on to `TopNavBar`, so the owner of the screen controls that bar directly.
   */
  ref?: Ref<TopNavBarHandle>;
}

/** The bar of a main screen: the school at the left; without a drawer the way to the account is at the right. */
export function SchoolBar({ hasDrawer, customerConfigData, children, ref, ...props }: SchoolBarProps) {
  const { t } = useTranslation("product");
  return (
    <TopNavBar
      ref={ref}
      responsive
      title={props.title ?? ""}
      customerConfigData={customerConfigData}
      navigationIcon={hasDrawer ? "menu" : "none"}
      navigationAction={props.onMenu}
      accessoryLeft={
        hasDrawer ? undefined : (
          <InstitueThumbnail
            backName={t("myCourses")}
            clearCache={props.clearCache}
            customerConfigData={customerConfigData}
            appDisplayVersion={props.appDisplayVersion}
          />
        )
      }
      accessoryRight={
        <View style={styles.actions}>
          {children}
          {!hasDrawer && <Account {...props} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  signIn: { marginHorizontal: 8 },
});
