export { BottomTabBar } from "./BottomTabBar";
export { DrawerView } from "./DrawerView";
export type { DrawerCallbacks, DrawerData, DrawerProps, TabItemConfig } from "./models";
