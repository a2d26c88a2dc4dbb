/*
 * Builds the paths of the community pages from the patterns in `webRoutes`, with options added as
 * a query.
 */
import { pathOf, queryOf } from "./webPath";
import { webRoutes as routes } from "./webRoutes";

interface Community {
  communityTitle: string;
  onlyUnresolved?: boolean;
}

interface CommunityPost {
  communityTitle: string;
  postId: string | number;
  editMode?: boolean;
  fromUnresolved?: boolean;
}

/** Limits the list of liked or bookmarked posts to one community. */
interface OwnPosts {
  communityId?: string | number;
  communitySlug?: string;
}

const communityPostDetails = ({ editMode, fromUnresolved, ...post }: CommunityPost) => {
  // With only `editMode`, the path ends in "?editMode=true&", with both flags in
  // "?editMode=true&fromUnresolved=true", and with neither in a bare "?".
  const flags = `${editMode ? "editMode=true&" : ""}${fromUnresolved ? "fromUnresolved=true" : ""}`;
  return `${pathOf(routes.communityPostDetails)(post)}?${flags}`;
};

export const communityPaths = {
  communities: pathOf(routes.communities),
  // `onlyUnresolved` is taken out first, so that `pathOf` receives just the values for the path.
  // If it is false or missing, no query is added.
  communityDashboard: ({ onlyUnresolved, ...community }: Community) =>
    pathOf(routes.communityDashboard)(community) + (onlyUnresolved ? "?onlyUnresolved=true" : ""),
  communityPostDetails,
  communityAllMembers: (communityTitle: string) => pathOf(routes.communityAllMembers)({ communityTitle }),
  communityBookmarks: ({ communityId, communitySlug }: OwnPosts = {}) =>
    routes.communityBookmarks + queryOf({ communityId, communitySlug }),
  communityLikes: ({ communityId, communitySlug }: OwnPosts = {}) =>
    routes.communityLikes + queryOf({ communityId, communitySlug }),
};
