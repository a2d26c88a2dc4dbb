import { useScreenOf } from "@/ui-mobile/theme";

const PLAYLIST_POST = 121;
const PODCASTS_POST = 124;

/**
 * Courses that are embedded in playlist or podcast posts have their own settings in the school's template. Returns
 * the key of these settings, or undefined for any other type of post.
 */
export function getEntitySelector(postTypeId: unknown): string | undefined {
  if (Number(postTypeId) === PLAYLIST_POST) return "courseEmbedVideoPlaylist";
  return Number(postTypeId) === PODCASTS_POST ? "courseEmbedPodcasts" : undefined;
}

const lengths = { popularLength: 5, recentlyAddedLength: 5, sectionItemsLength: 5 };

export type RailSettings = typeof lengths & {
  showRecentlyPlayed?: boolean;
  showRecentlyAdded?: boolean;
  showPopular?: boolean;
};

export function useRailSettings(entity: string | undefined): RailSettings {
  const entries = useScreenOf("newsfeedCourseDetailsSections");
  return { ...lengths, ...(entity && entries[entity]?.config) };
}
