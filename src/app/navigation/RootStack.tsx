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

// Screens that are not in front cost no drawing.
enableScreens(true);
enableFreeze(true);

const Stack = createNativeStackNavigator();
const Dashboard = WithTemplateConfigChangeListener(RenderAllScreens);

export const initialRenderingScreenName = ({ dashboard, drawerConfig }: NavigationPlan): string =>
  drawerConfig.isDrawerRequired || dashboard.isTabNavigationRequired
    ? navigatorScreens.DASHBOARD
    : dashboard.initialScreenConfigs[0].screenName;

/** All other pages, and drawings, come once the first screen has its data, and never share the line with that. */
async function loadTheRest(): Promise<void> {
  await loadEarly();
  await whenFirstScreenIsThere();
  await Promise.all([loadLater(), loadIllustrations()]);
}

/**
 * The dashboard and every other screen; under mandatory sign-in, the screens for signing in alone. The plan is made
 * once for each sign-in: what the school changes meanwhile shows after the next start.
 */
export const RootStack = memo(({ isUserLoggedIn }: { isUserLoggedIn: boolean }) => {
  const plan = getNavigationConfigs(isUserLoggedIn);
  useEffect(() => {
    // If this fails, the first view or page that needs it tries again.
    const report = () => console.log("Further pages are not there yet");
    // The screen itself is drawn before anything more is run.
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
            // Another learner finds nothing of the last one's dashboard.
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
