import { IconButton, type IconButtonProps } from "./IconButton";

/**
 * An icon button at the end of a field. The negative margin cancels the button's padding, so that its icon is as far
 * from the field's edge as an icon that isn't a button.
 */
export const FieldIconButton = (props: Pick<IconButtonProps, "name" | "accessibilityLabel" | "onPress">) => (
  <IconButton {...props} appearance="ghost" status="basic" size="small" buttonStyle={{ marginRight: -12 }} />
);
