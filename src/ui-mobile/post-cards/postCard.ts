import type { MenuAction } from "@/ui-mobile/action-bar";
import type { ThumbnailProps } from "@/ui-mobile/thumbnails";

/** What both title cards take. */
export interface PostCardProps {
  /** After the header's title, behind a dot. */
  headerSubtitle?: string | null;
  menuList?: readonly MenuAction[];
  /** Side of the header's picture or tile. */
  thumbnailSize?: number;
  cardImage?: string | null;
  /** In place of a missing picture; the body's title where absent. */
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
  /** Behind missing pictures. */
  defaultBackgroundImageColor?: ThumbnailProps["bgColor"];
  /** A framed card in place of a flat one with a line below. */
  isElevated?: boolean;
  onHandleCard?: () => unknown;
}
