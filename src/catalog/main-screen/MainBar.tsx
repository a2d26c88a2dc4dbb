import type { ReactNode, Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { builtKey, useTranslation } from "@/i18n";
import { feedbackOf, TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { ProfileThumbnail } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { InstitueThumbnail } from "../institute/InstitueThumbnail";

interface Learner {
  sharedIsUserLoggedIn: boolean;
  sharedUserProfilePhoto?: string | null;
}

interface MainScreen {
  data: {
    isDrawerEnabled: boolean;
    isOTPMode: boolean;
    screenLabel?: string;
    customerConfigData: CustomerConfig;
    appDisplayVersion: string;
    userData: Learner;
  };
  callbacks: {
    onHandleMenu: () => void;
    onClearCache: () => Promise<void>;
    navigateToGlobalSearch: () => void;
    navigateToSettings: () => void;
    navigateToSignIn: () => void;
  };
}

function Search({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation("common");
  const tintColor = useKittenTheme()["background-alternative-color-4"];
  return (
    <TopNavigationAction
      accessibilityLabel={t("search")}
      icon={<Icon name={iconConstants.search} style={{ height: 24, tintColor }} />}
      onPress={() => onPress()}
    />
  );
}

/** Without a drawer the way to the account is here. */
function Account() {
  const { t } = useTranslation("common");
  const { userData, callbacks } = usePlainState((screen: MainScreen) => ({
    userData: screen.data.userData,
    callbacks: screen.callbacks,
  }));
  if (userData.sharedIsUserLoggedIn)
    return (
      <ProfileThumbnail
        imgUrl={userData.sharedUserProfilePhoto}
        onThumbnailPress={callbacks.navigateToSettings}
      />
    );
  return (
    <Pressable
      role="button"
      hitSlop={12}
      style={(state) => [styles.signIn, feedbackOf(state)]}
      onPress={callbacks.navigateToSignIn}
    >
      <Text>{t("signIn")}</Text>
    </Pressable>
  );
}

interface MainBarProps extends MainScreen {
  /** The first of the actions. */
  children: ReactNode;
  ref?: Ref<TopNavBarHandle>;
}

/** The bar over a main screen of products. */
export function MainBar({ data, callbacks, children, ref }: MainBarProps) {
  const { t } = useTranslation("product");
  const { isDrawerEnabled: hasDrawer, screenLabel, customerConfigData } = data;
  return (
    <TopNavBar
      ref={ref}
      title={screenLabel ? t(builtKey(screenLabel)) : ""}
      customerConfigData={customerConfigData}
      navigationIcon={hasDrawer ? "menu" : "none"}
      navigationAction={callbacks.onHandleMenu}
      accessoryLeft={
        hasDrawer ? undefined : (
          <InstitueThumbnail
            backName={t("myCourses")}
            clearCache={callbacks.onClearCache}
            customerConfigData={customerConfigData}
            appDisplayVersion={data.appDisplayVersion}
          />
        )
      }
      accessoryRight={
        <View style={styles.actions}>
          {children}
          {data.isOTPMode && <Search onPress={callbacks.navigateToGlobalSearch} />}
          {!hasDrawer && <Account />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", alignItems: "center" },
  signIn: { marginHorizontal: 8 },
});
