import type { MenuAction } from "@/ui-mobile/action-bar";
import type { ThumbnailProps } from "@/ui-mobile/thumbnails";

/** The props that `TitleCard` and `CommonTitleCard` have in common. */
export interface PostCardProps {
  /** Subtitle of the header, after the title and a dot. */
  headerSubtitle?: string | null;
  menuList?: readonly MenuAction[];
  /** Width and height of the picture or icon in the header. */
  thumbnailSize?: number;
  cardImage?: string | null;
  /** Text in place of a missing picture. The default is the body's title. */
  mediaTitle?: string;
  bodyMediaWidth?: number;
  bodyTitle?: string | null;
  /** Number of lines that the title always takes up, even if its text is shorter. */
  bodyTitleNumberOfLines?: number;
  bodyDescription?: string | null;
  showHeader?: boolean;
  showMedia?: boolean;
  showBody?: boolean;
  showActionbar?: boolean;
  /** `postTypeBgColor` is the colour token for the background of the header's icon. */
  customStyles?: { postTypeBgColor?: string };
  /** Background colours in place of a missing picture. */
  defaultBackgroundImageColor?: ThumbnailProps["bgColor"];
  /** Whether the card has a frame. Without a frame, it is flat and has a line below it. */
  isElevated?: boolean;
  onHandleCard?: () => unknown;
}
