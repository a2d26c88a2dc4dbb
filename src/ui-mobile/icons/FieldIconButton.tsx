import { IconButton, type IconButtonProps } from "./IconButton";

/** Stands at the end of a field, with its icon as far from the edge as that of any other field. */
export const FieldIconButton = (props: Pick<IconButtonProps, "name" | "accessibilityLabel" | "onPress">) => (
  <IconButton {...props} appearance="ghost" status="basic" size="small" buttonStyle={{ marginRight: -12 }} />
);
