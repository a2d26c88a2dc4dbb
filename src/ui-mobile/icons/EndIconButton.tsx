import { IconButton, type IconButtonProps } from "./IconButton";

/**
 * The negative margin extends the button's touch area into the margin of the page, and the padding moves the icon back.
 * The padding is 2 points smaller, because the icon itself has empty space at its edge.
 */
const atEnd = { marginRight: -16, paddingRight: 14 };

/** Icon button at the end of a row. The visible part of the icon is aligned with the end of the row. */
export const EndIconButton = (props: Omit<IconButtonProps, "appearance" | "size" | "buttonStyle">) => (
  <IconButton {...props} appearance="ghost" buttonStyle={atEnd} />
);
