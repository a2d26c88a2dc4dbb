import { IconButton, type IconButtonProps } from "./IconButton";

/**
 * The negative margin extends the button's touch area into the margin of the page. The padding keeps the icon itself
 * out of this margin. It is 2 points smaller than the margin, because the icon has empty space at its edge.
 */
const atEnd = { marginRight: -16, paddingRight: 14 };

/** Icon button at the end of a row. The visible part of the icon is aligned with the end of the row. */
export const EndIconButton = (props: Omit<IconButtonProps, "appearance" | "size" | "buttonStyle">) => (
  <IconButton {...props} appearance="ghost" buttonStyle={atEnd} />
);
