import { type RefObject, useEffect } from "react";
import type { ScreenWidgetHeader } from "@/catalog";
import { useScreenOf } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";

/** One list of a post type's screen, as the school's template describes it. */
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

/** How the posts of a type are shown. */
export interface PostTypeScreenConfig {
  header?: ScreenWidgetHeader;
  content?: readonly PostsContent[];
  config?: { estimatedCardSize?: number; numColumns?: number };
}

export type ListingHandle = TopNavBarHandle & {
  /** Of a listing with dates. */
  setCalendarVisible?: () => void;
};

/** What every listing of posts is given. */
export interface PostsListingProps extends Pick<FeedsProps, "data" | "callbacks" | "helpers"> {
  postTypeId: number;
  topNavRef: RefObject<ListingHandle | null>;
  /** Has the screen offer its calendar. */
  setShowCalendarMenu: () => void;
}

/** An address without a type leads to all posts. */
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
    /** A type without a screen of its own takes the header of the first. */
    header: (screen ?? Object.values(screens)[0])?.header ?? {},
  };
}
