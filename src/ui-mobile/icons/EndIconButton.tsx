import { IconButton, type IconButtonProps } from "./IconButton";

/** The touch area extends into the page's margin. The smaller padding makes up for the empty margin within the glyph. */
const atEnd = { marginRight: -16, paddingRight: 14 };

/** Icon button at the end of a row. The icon's drawing ends where the row ends. */
export const EndIconButton = (props: Omit<IconButtonProps, "appearance" | "size" | "buttonStyle">) => (
  <IconButton {...props} appearance="ghost" buttonStyle={atEnd} />
);
