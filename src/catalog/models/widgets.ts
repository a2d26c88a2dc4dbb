import type { FetchStatus } from "@/core/constants";
import type { CategoryContentTypes, WidgetActionTypes } from "@/core/enums";
import type { NewsfeedPost } from "./posts";

// What a widget says of itself when it asks for its data.

export interface CategoryWidgetParams {
  /** Products when it doesn't say. */
  content_type?: CategoryContentTypes;
  action_type?: WidgetActionTypes;
  show_view_all?: boolean;
}

export interface PromoWidgetParams {
  /** The kinds of post to show. */
  postTypeIds?: readonly number[];
  /** One kind of post, for a widget that names no others. */
  idx?: number | string;
  noOfItemToBeShown?: number | string;
  carouselCenterMode?: boolean;
}

export interface RecentWidgetParams {
  /** Three when it doesn't say. */
  numOfRecentCourseShown?: number;
}

export interface PostTypesWidgetParams {
  styleVariant?: string;
  showPromoIconsInPostTypes?: boolean;
}

/** Promoted posts under the kind of post that was asked for, or under 0 for all promoted kinds together. */
export type PromoPosts = Record<string, { data: NewsfeedPost[]; fetchStatus: FetchStatus }>;
