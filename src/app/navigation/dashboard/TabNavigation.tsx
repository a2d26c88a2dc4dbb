import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { memo, useDeferredValue } from "react";
import { navigatorScreens } from "@/core/constants";
import type { NavigationPlan } from "@/navigation";
import { pageLayout, stayingScreenOptions } from "../pageLayout";
import { pageOf } from "../pages";
import { BottomTabBarWrapper } from "./BottomTabBarWrapper";

const Tab = createBottomTabNavigator();
const { HOME } = navigatorScreens;

interface TabNavigationProps {
  plan: NavigationPlan;
  isUserLoggedIn: boolean;
}

/** Signed-in learners start on the tab with their own products, unless the school has configured its own navigation. */
function firstTab({ plan, isUserLoggedIn }: TabNavigationProps) {
  const isHomeFirst = isUserLoggedIn && !plan.isCustomNavigationEnabled;
  const home = plan.dashboard.initialScreenConfigs.find(({ screenName }) => screenName === HOME);
  return isHomeFirst ? home?.screenName : undefined;
}

/**
 * The dashboard's tabs. All tabs are mounted at the start, so that they open without delay; the visible one is
 * rendered first.
 */
export const TabNavigation = memo(
  (props: TabNavigationProps) => {
    const lazy = useDeferredValue(false, true);
    return (
      <Tab.Navigator
        initialRouteName={firstTab(props)}
        backBehavior="initialRoute"
        screenLayout={pageLayout}
        screenOptions={() => ({ ...stayingScreenOptions(), lazy })}
        tabBar={(bar) => <BottomTabBarWrapper {...bar} screens={props.plan.dashboard.initialScreenConfigs} />}
      >
        {props.plan.dashboard.initialScreenConfigs.map(({ screenName, screenLabel }) => (
          <Tab.Screen
            key={screenName}
            name={screenName}
            component={pageOf(screenName)}
            initialParams={{ screenLabel }}
          />
        ))}
      </Tab.Navigator>
    );
  },
  () => true,
);
