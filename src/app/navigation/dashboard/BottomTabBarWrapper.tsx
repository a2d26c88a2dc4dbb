import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { getInitialScreensToShow, getNavigationConfigs } from "@/navigation";
import { BottomTabBar } from "@/ui-mobile/navigation-bars";

/** Options that the school's template knows beside the navigator's own. */
interface TabOptions {
  tabBarVisible?: boolean;
}

export function BottomTabBarWrapper({ state, descriptors, navigation }: BottomTabBarProps) {
  const focused = state.routes[state.index];
  if ((descriptors[focused.key].options as TabOptions).tabBarVisible === false) return null;
  const { initialScreens } = getInitialScreensToShow();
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
        currentScreenConfig: initialScreens[index],
        isTabBarLabelHighlighted,
        hideAllTabBarLabels,
        tabNavigationIndicatorEnabled,
      })}
    />
  );
}
