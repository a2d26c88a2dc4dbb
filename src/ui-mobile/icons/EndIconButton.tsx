import { IconButton, type IconButtonProps } from "./IconButton";

/** Padding of the button and the empty margin within the glyph. */
const AROUND_DRAWING = 18;

/** Icon button at the end of a row. The icon's drawing ends where the row ends, and the touch area extends beyond it. */
export const EndIconButton = (props: Omit<IconButtonProps, "appearance" | "size" | "buttonStyle">) => (
  <IconButton {...props} appearance="ghost" buttonStyle={{ marginRight: -AROUND_DRAWING }} />
);
