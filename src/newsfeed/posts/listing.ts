import { type RefObject, useEffect } from "react";
import type { ScreenWidgetHeader } from "@/catalog";
import { useScreenOf } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";

/** One list on the screen of a post type, as configured in the school's template. */
export interface PostsContent {
  organism?: string;
  cardSize?: string;
  entity?: string;
  calendarCollectionView?: string;
  config?: {
    numColumns?: number;
    sectionKey?: string;
    cardContainerStyle?: object;
    title?: string;
    showViewAll?: boolean;
    width?: number | string;
  };
}

/** The screen of a post type, as configured in the school's template. */
export interface PostTypeScreenConfig {
  header?: ScreenWidgetHeader;
  content?: readonly PostsContent[];
  config?: { estimatedCardSize?: number; numColumns?: number };
}

export type ListingHandle = TopNavBarHandle & {
  /** Opens the calendar. Lists without a calendar don't have this method. */
  setCalendarVisible?: () => void;
};

export interface PostsListingProps extends Pick<FeedsProps, "data" | "callbacks" | "helpers"> {
  postTypeId: number;
  topNavRef: RefObject<ListingHandle | null>;
  /** Shows the calendar button in the top bar. */
  setShowCalendarMenu: () => void;
}

/** Opens the newsfeed if the URL contains no post type. */
export function useHomeWithoutType({ data, callbacks }: Pick<FeedsProps, "data" | "callbacks">) {
  const hasType = Boolean(data.feedsBundleData.feedsCurrentPostTypeId);
  useEffect(() => {
    if (!hasType) callbacks.replaceToNewsfeed();
  }, [hasType, callbacks]);
}

export function usePostScreen(postTypeId: number) {
  const screens = useScreenOf("posts") as Record<string, PostTypeScreenConfig | undefined>;
  const screen = screens[postTypeId];
  return {
    screen,
    content: screen?.content?.[0] ?? {},
    /** If no screen is configured for the post type, the header of the first configured screen is used. */
    header: (screen ?? Object.values(screens)[0])?.header ?? {},
  };
}
