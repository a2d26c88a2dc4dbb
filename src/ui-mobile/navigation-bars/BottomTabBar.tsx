/*
 * Draws one tab for each route and asks `getConfigs` for its label, icons and display settings.
 * The indicator is decided once for the whole bar and also affects the border. The focused tab
 * differs in its icon and colour and, depending on the settings, in having a visible label. New
 * props redraw the exported bar only if `selectedIndex` has changed, but the theme and translation
 * hooks inside can still cause a render of their own.
 */
import { memo } from "react";
import { StyleSheet } from "react-native";
import { iconNamed } from "@/assets";
import { builtKey, useTranslation } from "@/i18n";
import { BottomNavigation, BottomNavigationTab } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import type { TabItemConfig } from "./models";

interface TabRoute {
  key: string;
  name: string;
}

export interface BottomTabBarProps<Route extends TabRoute = TabRoute> {
  selectedIndex: number;
  routes: readonly Route[];
  onPress: (route: Route, index: number) => void;
  getConfigs: (index: number) => TabItemConfig;
}

const styles = StyleSheet.create({
  bar: { overflow: "hidden" },
  indicator: { width: 50, height: 8, borderRadius: 16, marginTop: -4 },
  tabs: { paddingBottom: 4 },
  // The padding is small, because a label like "Community" barely fits if a narrow phone shows five tabs.
  tab: { paddingHorizontal: 1 },
});

/**
 * `hideAllTabBarLabels` wins over the other two settings. Otherwise the focused tab has its label,
 * and the remaining tabs have theirs only if `isTabBarLabelHighlighted` is set.
 */
const isLabelShown = ({ hideAllTabBarLabels, isTabBarLabelHighlighted, isFocused }: TabItemConfig) =>
  !hideAllTabBarLabels && Boolean(isTabBarLabelHighlighted || isFocused);

function BottomTabBarView<Route extends TabRoute>(props: BottomTabBarProps<Route>) {
  const { selectedIndex, routes, onPress, getConfigs } = props;
  const colors = useKittenTheme();
  const { isDarkMode } = useTavoroCtx();
  const { theme } = useTheme();
  const { t } = useTranslation("common");
  // The setting is the same for all tabs, so the first config is enough. This call happens even if
  // `routes` is empty, so `getConfigs(0)` must return an object in that case too.
  const hasIndicator = Boolean(getConfigs(0).tabNavigationIndicatorEnabled);
  // With an indicator in dark mode, the border has a width of 0. With an indicator in light mode,
  // it is 1 wide in "background-basic-color-3", and without an indicator it is 1 wide in
  // "background-basic-color-2".
  const border = {
    borderTopWidth: hasIndicator && isDarkMode ? 0 : 1,
    borderColor: colors[`background-basic-color-${hasIndicator ? 3 : 2}`],
  };
  return (
    <Layout style={[styles.bar, border]}>
      <BottomNavigation
        selectedIndex={selectedIndex}
        appearance={hasIndicator ? "default" : "noIndicator"}
        indicatorStyle={hasIndicator && styles.indicator}
        style={styles.tabs}
      >
        {routes.map((route, index) => {
          const config = getConfigs(index);
          // A tab may have no entry in the template. The empty object then keeps the destructuring
          // from throwing.
          const { screenLabel, screenIcon, screenFilledIcon } = config.currentScreenConfig ?? {};
          // The label is needed even if no title is shown, because it is also the tab's
          // `aria-label`.
          const label = t(builtKey(screenLabel ?? ""));
          const glyph = iconNamed(config.isFocused ? screenFilledIcon : screenIcon);
          const height = theme.sizes[config.hideAllTabBarLabels ? 3 : 2];
          const color = colors[config.isFocused ? "color-primary-500" : "color-basic-500"];
          return (
            <BottomNavigationTab
              key={route.key}
              aria-label={label}
              style={styles.tab}
              title={isLabelShown(config) ? label : undefined}
              icon={glyph && <StatusIcon name={glyph} color={color} style={{ height }} />}
              onPress={() => onPress(route, index)}
            />
          );
        })}
      </BottomNavigation>
    </Layout>
  );
}

/** The dashboard's tab bar. Its callbacks are new on each render, so only `selectedIndex` is compared. */
export const BottomTabBar = memo(
  BottomTabBarView,
  (before, now) => before.selectedIndex === now.selectedIndex,
) as typeof BottomTabBarView;
