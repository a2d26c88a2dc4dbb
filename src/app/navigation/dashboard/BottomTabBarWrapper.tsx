import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { type DashboardScreen, getNavigationConfigs } from "@/navigation";
import { BottomTabBar } from "@/ui-mobile/navigation-bars";

/** Tab options that the school's template can set, but that React Navigation doesn't have. */
interface TabOptions {
  tabBarVisible?: boolean;
}

interface WrapperProps extends BottomTabBarProps {
  /**
   * The screens for which the tabs were created. If the school's configuration has changed since then, it may contain
   * different screens.
   */
  screens: DashboardScreen[];
}

export function BottomTabBarWrapper({ state, descriptors, navigation, screens }: WrapperProps) {
  const focused = state.routes[state.index];
  if ((descriptors[focused.key].options as TabOptions).tabBarVisible === false) return null;
  const { isTabBarLabelHighlighted, hideAllTabBarLabels, tabNavigationIndicatorEnabled } =
    getNavigationConfigs();

  const onPress = (route: { key: string; name: string }, index: number) => {
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (index !== state.index && !event.defaultPrevented)
      navigation.navigate(route.name, { navigationId: Date.now() });
  };
  return (
    <BottomTabBar
      selectedIndex={state.index}
      routes={state.routes}
      onPress={onPress}
      getConfigs={(index) => ({
        isFocused: index === state.index,
        currentScreenConfig: screens[index],
        isTabBarLabelHighlighted,
        hideAllTabBarLabels,
        tabNavigationIndicatorEnabled,
      })}
    />
  );
}
