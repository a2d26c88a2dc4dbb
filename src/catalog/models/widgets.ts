import type { FetchStatus } from "@/core/constants";
import type { CategoryContentTypes, WidgetActionTypes } from "@/core/enums";
import type { NewsfeedPost } from "./posts";

// Settings that widgets pass when they request their data.

export interface CategoryWidgetParams {
  /** Whether the widget shows categories of products or of posts. The default is products. */
  content_type?: CategoryContentTypes;
  action_type?: WidgetActionTypes;
  show_view_all?: boolean;
}

export interface PromoWidgetParams {
  /** Ids of the post types to show. */
  postTypeIds?: readonly number[];
  /** Id of a single post type, for widgets without `postTypeIds`. */
  idx?: number | string;
  noOfItemToBeShown?: number | string;
  carouselCenterMode?: boolean;
}

export interface RecentWidgetParams {
  /** The number of products that the widget shows. The default is three. */
  numOfRecentCourseShown?: number;
}

export interface PostTypesWidgetParams {
  styleVariant?: string;
  showPromoIconsInPostTypes?: boolean;
}

/** Promoted posts by the id of the requested post type. The key 0 contains the posts of all promoted types. */
export type PromoPosts = Record<string, { data: NewsfeedPost[]; fetchStatus: FetchStatus }>;
