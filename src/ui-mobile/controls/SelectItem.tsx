import { MenuItem, type MenuItemProps } from "./MenuItem";

export type SelectItemProps = MenuItemProps;

/** One option of a select. */
export const SelectItem = (props: SelectItemProps) => <MenuItem role="option" {...props} />;
