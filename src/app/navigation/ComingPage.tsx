/*
 * Shows a "Coming soon" notice for a route and offers ways out of it. The exits depend on whether
 * the dashboard's plan lists the route's name: a listed page gets the menu button if the plan
 * requires a drawer, while other pages get a back arrow and a "Go back" button, which share one
 * handler.
 */
import { DrawerActions, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { assets, useIllustrations } from "@/assets";
import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { builtKey, useTranslation } from "@/i18n";
import { getNavigationConfigs, navigateBack, navigateToInitialScreen } from "@/navigation";
import { Icon, Layout, TopNavigation, TopNavigationAction } from "@/ui-mobile/controls";
import { Illustration } from "@/ui-mobile/images";
import { useKittenTheme } from "@/ui-mobile/theme";

interface ComingPageProps {
  navigation: NavigationProp<ParamListBase>;
  route: { name: string; params?: { screenLabel?: string } };
}

const style = { flex: 1 } as const;

/**
 * Asks for the signed-in plan even if nobody is signed in, so the session doesn't influence the
 * result.
 */
const isOnDashboard = (name: string) =>
  getNavigationConfigs(true).dashboard.initialScreenConfigs.some(({ screenName }) => screenName === name);

/** For a route whose feature this app does not have yet. It always leads on. */
export function ComingPage({ navigation, route }: ComingPageProps) {
  const { sharedIsUserLoggedIn } = useStore("selectSharedIsUserLoggedIn");
  useIllustrations();
  const { t } = useTranslation("common");
  const tintColor = useKittenTheme()["text-basic-color"];
  // The default replaces only `undefined`; an empty `school_name` would be shown as it is.
  const { school_name = getCustomerConfig().NAME } = getCustomerConfig();
  const isMain = isOnDashboard(route.name);
  // A page that only the drawer lists isn't a main page either, so it gets the back arrow instead
  // of the menu.
  const hasDrawer = isMain && getNavigationConfigs(true).drawerConfig.isDrawerRequired;
  // When `navigateBack` reports that it didn't go back, the initial screen for the current sign-in
  // state opens instead.
  const leave = () => {
    if (!navigateBack()) navigateToInitialScreen(sharedIsUserLoggedIn);
  };
  const action = (name: string, label: string, onPress: () => void) => (
    <TopNavigationAction
      accessibilityLabel={label}
      icon={<Icon name={name} style={{ height: 24, tintColor }} />}
      onPress={onPress}
    />
  );
  return (
    <Layout level="4" style={style}>
      <TopNavigation
        title={route.params?.screenLabel ? t(builtKey(route.params.screenLabel)) : school_name}
        accessoryLeft={
          hasDrawer
            ? action("Lines", "Menu", () => navigation.dispatch(DrawerActions.openDrawer()))
            : !isMain && action("Arrow-left", "Back", leave)
        }
      />
      <Illustration
        svg={assets.illustrations.schedule}
        title="Coming soon"
        message={`This part of ${school_name} is not in the app yet.`}
        showAction={!isMain}
        primaryButtonText="Go back"
        primaryButtonAction={leave}
      />
    </Layout>
  );
}
