/*
 * Draws the avatar of the controls with a reduced set of props, and in medium size unless told
 * otherwise.
 */
import { Avatar as ControlAvatar, type AvatarProps as ControlAvatarProps } from "@/ui-mobile/controls";

export type AvatarProps = Pick<ControlAvatarProps, "size" | "style" | "source" | "ImageComponent">;

export const Avatar = ({ size = "medium", style, source, ImageComponent }: AvatarProps) => (
  <ControlAvatar size={size} style={style} source={source} ImageComponent={ImageComponent} />
);
