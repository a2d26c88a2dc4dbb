import { IconButton, type IconButtonProps } from "./IconButton";

/** An icon button at the end of a field. Its icon is as far from the edge as the icons of other fields. */
export const FieldIconButton = (props: Pick<IconButtonProps, "name" | "accessibilityLabel" | "onPress">) => (
  <IconButton {...props} appearance="ghost" status="basic" size="small" buttonStyle={{ marginRight: -12 }} />
);
