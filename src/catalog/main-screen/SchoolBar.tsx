import type { ReactNode, Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { feedbackOf } from "@/ui-mobile/press";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { InstitueThumbnail } from "../institute/InstitueThumbnail";

interface AccountProps {
  isSignedIn: boolean;
  photo?: string | null;
  onSettings: () => unknown;
  onSignIn: () => unknown;
  signInStatus?: "primary" | "basic";
}

/** Button that opens the learner's account, or the sign-in page for visitors. */
export function AccountAction({
  isSignedIn,
  photo,
  onSettings,
  onSignIn,
  signInStatus = "primary",
}: AccountProps) {
  const { t } = useTranslation("common");
  if (isSignedIn) return <ProfileThumbnail imgUrl={photo} onThumbnailPress={onSettings} />;
  return (
    <Pressable
      role="button"
      hitSlop={12}
      style={(state) => [styles.signIn, feedbackOf(state)]}
      onPress={onSignIn}
    >
      <Text status={signInStatus}>{t("signIn")}</Text>
    </Pressable>
  );
}

interface SchoolBarProps extends AccountProps {
  title?: string;
  hasDrawer: boolean;
  onMenu: () => void;
  clearCache: () => Promise<unknown>;
  customerConfigData: CustomerConfig;
  appDisplayVersion: string;
  /** The actions at the end of the bar. */
  children: ReactNode;
  ref?: Ref<TopNavBarHandle>;
}

/**
 * The navigation bar of a main screen, with the school's name or logo at the start. Without a drawer, the bar
 * also has a button for the learner's account.
 */
export function SchoolBar({ hasDrawer, customerConfigData, children, ref, ...props }: SchoolBarProps) {
  const { t } = useTranslation("product");
  return (
    <TopNavBar
      ref={ref}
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
          {!hasDrawer && <AccountAction {...props} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  signIn: { marginHorizontal: 8 },
});
