/*
 * Renders a `MenuItem` with the role of an option by default.
 */
import { MenuItem, type MenuItemProps } from "./MenuItem";

export type SelectItemProps = MenuItemProps;

export const SelectItem = (props: SelectItemProps) => <MenuItem role="option" {...props} />;
