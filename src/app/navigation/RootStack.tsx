import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { memo, useEffect } from "react";
import { enableFreeze, enableScreens } from "react-native-screens";
import { loadIllustrations } from "@/assets";
import { navigatorScreens } from "@/core/constants";
import {
  getNavigationConfigs,
  getScreenOptions,
  type NavigationPlan,
  WithTemplateConfigChangeListener,
} from "@/navigation";
import { interactions } from "@/platform/interactions";
import { RenderAllScreens } from "./dashboard/RenderAllScreens";
import { loadContent, loadEarly, loadLater, whenFirstScreenIsThere } from "./loadLater";
import { stackLayout } from "./pageLayout";
import { pageOf } from "./pages";

enableScreens(true);
enableFreeze(true);

const Stack = createNativeStackNavigator();
const Dashboard = WithTemplateConfigChangeListener(RenderAllScreens);

export const initialRenderingScreenName = ({ dashboard, drawerConfig }: NavigationPlan): string =>
  drawerConfig.isDrawerRequired || dashboard.isTabNavigationRequired
    ? navigatorScreens.DASHBOARD
    : dashboard.initialScreenConfigs[0].screenName;

/**
 * Loads the widgets and the search immediately. All other pages and the illustrations wait until the first screen has
 * its data, so that these downloads don't slow down the first screen's requests.
 */
async function loadTheRest(): Promise<void> {
  await loadEarly();
  await whenFirstScreenIsThere();
  await Promise.all([loadLater(), loadIllustrations()]);
}

/**
 * Contains the dashboard and all other screens. If sign-in is mandatory and nobody is signed in, it contains
 * only the sign-in screens. The school's navigation settings are only read at the app's start, at sign-in and
 * at sign-out.
 */
export const RootStack = memo(({ isUserLoggedIn }: { isUserLoggedIn: boolean }) => {
  const plan = getNavigationConfigs(isUserLoggedIn);
  useEffect(() => {
    // If loading fails, the first view or page that needs the code loads it again.
    const report = () => console.log("Further pages are not there yet");
    // Waits until the first screen has been drawn.
    requestAnimationFrame(() => setTimeout(() => loadContent().catch(report)));
    return interactions.runAfter(() => loadTheRest().catch(report));
  }, []);
  return (
    <Stack.Navigator
      screenLayout={stackLayout}
      screenOptions={{
        headerShown: false,
        animation: "slide_from_right",
        animationTypeForReplace: "pop",
        presentation: "card",
      }}
    >
      {plan.dashboard.allowInitialScreens && (
        <Stack.Screen name={initialRenderingScreenName(plan)} options={{ animation: "none" }}>
          {(screen) => (
            // The key resets the dashboard's state when a learner signs in or out.
            <Dashboard
              key={String(isUserLoggedIn)}
              plan={plan}
              isUserLoggedIn={isUserLoggedIn}
              screen={screen}
            />
          )}
        </Stack.Screen>
      )}
      {plan.navScreensToRegisterOrder.map((name) => (
        <Stack.Screen key={name} name={name} component={pageOf(name)} options={getScreenOptions(name)} />
      ))}
    </Stack.Navigator>
  );
});
