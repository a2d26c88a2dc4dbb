export { ActionBar, type ActionBarProps } from "./ActionBar";
export { ResponsiveMenu, type ResponsiveMenuProps } from "./ResponsiveMenu";
export type { MenuAction } from "./RowAction";
export { breakPoint, menuItemCount } from "./slots";
