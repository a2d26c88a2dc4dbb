import type { MenuAction } from "@/ui-mobile/action-bar";
import type { ThumbnailProps } from "@/ui-mobile/thumbnails";

/** The props that `TitleCard` and `CommonTitleCard` have in common. */
export interface PostCardProps {
  /** Shown after the header's title, separated by a dot. */
  headerSubtitle?: string | null;
  menuList?: readonly MenuAction[];
  /** Width and height of the header's picture or tile. */
  thumbnailSize?: number;
  cardImage?: string | null;
  /** Text in place of a missing picture. By default, it is the body's title. */
  mediaTitle?: string;
  bodyMediaWidth?: number;
  bodyTitle?: string | null;
  /** The title always takes this many lines. */
  bodyTitleNumberOfLines?: number;
  bodyDescription?: string | null;
  showHeader?: boolean;
  showMedia?: boolean;
  showBody?: boolean;
  showActionbar?: boolean;
  /** `postTypeBgColor` names the colour token of the header's tile. */
  customStyles?: { postTypeBgColor?: string };
  /** Background colours if the picture is missing. */
  defaultBackgroundImageColor?: ThumbnailProps["bgColor"];
  /** Shows the card with a frame. Otherwise, it is flat and has a line below it. */
  isElevated?: boolean;
  onHandleCard?: () => unknown;
}
