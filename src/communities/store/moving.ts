import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import type { NavigationChange } from "@/navigation";
import { communityStates } from "./constants";
import { noMembers } from "./members";
import { type CommunityState, noContents } from "./state";

const ofOne: readonly (string | null)[] = [
  screens.COMMUNITY_DASHBOARD,
  screens.COMMUNITY_POST_DETAILS,
  screens.COMMUNITY_MEMBERS,
];

/** Forgets failed requests, so that the next page that needs their data fetches it again. */
const withoutFailures = (loads: CommunityState["loads"]): CommunityState["loads"] =>
  Object.fromEntries(Object.entries(loads).filter(([, load]) => load && load.status !== fetchStatus.FAILED));

export function setStateOnNavigationChanged(
  state: CommunityState,
  { currentScreen, prevScreen, params = {} }: NavigationChange,
): Partial<CommunityState> {
  const atRest = { communityState: communityStates.INITIAL, fetchStatus: fetchStatus.IDLE, error: null };
  if (!ofOne.includes(currentScreen)) return { ...atRest, loads: withoutFailures(state.loads) };
  // Links from the school's web pages use `communitySlug`.
  const named = params.communityTitle ?? params.communitySlug;
  const slug = typeof named === "string" ? named : "";
  const postId = Number(params.postId) || 0;
  // `currentCommunityId` is the slug from the server's response. The link that opened the community may spell the slug
  // differently, so the slug of the request is compared, too.
  const isLinked = Boolean(state.currentCommunityDetails) && state.loads.details?.of === slug;
  const isOther = slug !== state.currentCommunityId && !isLinked;
  const isHeld = !isOther && state.currentCommunityPost?.id === postId;
  const isNewVisit =
    !isOther && currentScreen === screens.COMMUNITY_DASHBOARD && prevScreen === screens.COMMUNITIES;
  const { post, ...loads } = withoutFailures(isOther ? { list: state.loads.list } : state.loads);
  if (isNewVisit) delete loads.contents;
  return {
    ...atRest,
    ...(isOther && {
      currentCommunityDetails: undefined,
      currentCommunityContents: noContents,
      communityProductsList: [],
      communityMembers: noMembers,
      urlToken: undefined,
    }),
    // Other members may have written new posts since the last visit. The old posts stay visible until the first page
    // has been fetched again.
    ...(isNewVisit && {
      currentCommunityContents: { ...state.currentCommunityContents, pageNumber: undefined },
    }),
    currentCommunityId: isOther ? slug : state.currentCommunityId,
    currentCommunityPostId: postId,
    currentCommunityPost: isHeld ? state.currentCommunityPost : null,
    loads: isHeld && post ? { ...loads, post } : loads,
  };
}
