export { MenuItem, OverflowMenu } from "@/ui-mobile/controls";
export { ActionBar, type ActionBarProps } from "./ActionBar";
export { ResponsiveMenu } from "./ResponsiveMenu";
export type { MenuAction } from "./RowAction";
export { breakPoint, menuItemCount } from "./slots";
