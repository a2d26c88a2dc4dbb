export { BottomTabBar, type BottomTabBarProps } from "./BottomTabBar";
export { DrawerView, type DrawerViewProps } from "./DrawerView";
export type { DrawerCallbacks, DrawerData, DrawerProps, DrawerUser, TabItemConfig } from "./models";
