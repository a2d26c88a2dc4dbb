import type { NavigationState, Route, SceneRendererProps } from "react-native-tab-view";
import { TabBar } from "react-native-tab-view";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";

interface PlayerTabBarProps {
  tabBarProps: SceneRendererProps & { navigationState: NavigationState<Route> };
  /** Called only on a long press. The tab view itself handles normal presses. */
  onChangeTab: (key: string) => void;
}

/** Tells the tab view around `PlayerTabBar` how to render the labels of the tabs. */
export const playerTabOptions = {
  label: ({ labelText, focused }: { labelText?: string; focused: boolean }) => (
    // The tab view renders the bold label of the focused tab on top of the regular label, in a box of the same size.
    // The regular label has padding, so that the wider bold label fits into this box.
    <Text
      category={focused ? "c2" : "c1"}
      numberOfLines={1}
      style={{ textAlign: "center", paddingHorizontal: focused ? 0 : 4 }}
    >
      {labelText}
    </Text>
  ),
};

/** The tabs below a lesson. They scroll if they don't fit side by side. */
export function PlayerTabBar({ tabBarProps, onChangeTab }: PlayerTabBarProps) {
  const colors = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  const { theme } = useTheme();
  const color = colors["text-basic-color"];
  return (
    <TabBar
      {...tabBarProps}
      scrollEnabled
      bounces={false}
      pressColor="transparent"
      activeColor={color}
      inactiveColor={color}
      style={{ backgroundColor: colors[isDarkMode ? "color-dark-100" : "color-basic-100"] }}
      indicatorStyle={{ backgroundColor: colors["color-primary-500"] }}
      tabStyle={{ width: theme.sizes[14] }}
      onTabLongPress={({ route }) => onChangeTab(route.key)}
    />
  );
}
