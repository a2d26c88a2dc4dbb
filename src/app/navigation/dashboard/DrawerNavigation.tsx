import { createDrawerNavigator, useDrawerStatus } from "@react-navigation/drawer";
import { memo, type ReactElement } from "react";
import { navigatorScreens } from "@/core/constants";
import type { NavigationPlan } from "@/navigation";
import { Reach } from "@/platform/reach";
import { pageLayout, stayingScreenOptions } from "../pageLayout";
import { pageOf } from "../pages";
import { CustomDrawerPage } from "./CustomDrawer";
import { TabNavigation } from "./TabNavigation";

const Drawer = createDrawerNavigator();
const { INITIAL_SCREEN_DRAWER } = navigatorScreens;

/** The pages that only the drawer contains. Pages that the dashboard contains, too, are opened in the dashboard. */
const drawerPages = ({ dashboard, drawerConfig }: NavigationPlan) =>
  drawerConfig.destinations.filter(
    ({ screenName }) => !dashboard.initialScreenConfigs.some((screen) => screen.screenName === screenName),
  );

/** While the drawer is open, the content behind it can't be pressed or reached by a screen reader. */
const BehindDrawer = ({ children }: { children: ReactElement }) => (
  <Reach isOpen={useDrawerStatus() === "closed"}>{children}</Reach>
);

const layout = (page: { children: ReactElement }) => <BehindDrawer>{pageLayout(page)}</BehindDrawer>;

/** The dashboard with a drawer. A page chosen in the drawer replaces the main page. */
export const DrawerNavigation = memo(
  ({ plan, isUserLoggedIn }: { plan: NavigationPlan; isUserLoggedIn: boolean }) => {
    const { initialScreenConfigs, isTabNavigationRequired } = plan.dashboard;
    const [{ screenName: only }] = initialScreenConfigs;
    return (
      <Drawer.Navigator
        screenLayout={layout}
        screenOptions={() => ({
          ...stayingScreenOptions(),
          drawerPosition: plan.drawerConfig.drawerPosition,
          drawerStyle: { width: 304 },
        })}
        drawerContent={(drawer) => <CustomDrawerPage {...drawer} />}
      >
        {isTabNavigationRequired ? (
          <Drawer.Screen name={INITIAL_SCREEN_DRAWER}>
            {() => <TabNavigation plan={plan} isUserLoggedIn={isUserLoggedIn} />}
          </Drawer.Screen>
        ) : (
          <Drawer.Screen name={only} component={pageOf(only)} />
        )}
        {drawerPages(plan).map(({ screenName }) => (
          <Drawer.Screen key={screenName} name={screenName} component={pageOf(screenName)} />
        ))}
      </Drawer.Navigator>
    );
  },
  () => true,
);
