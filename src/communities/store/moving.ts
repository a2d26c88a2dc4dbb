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

/** What failed is asked for anew by the next page that needs it. */
const withoutFailures = (loads: CommunityState["loads"]): CommunityState["loads"] =>
  Object.fromEntries(Object.entries(loads).filter(([, load]) => load && load.status !== fetchStatus.FAILED));

export function setStateOnNavigationChanged(
  state: CommunityState,
  { currentScreen, prevScreen, params = {} }: NavigationChange,
): Partial<CommunityState> {
  const atRest = { communityState: communityStates.INITIAL, fetchStatus: fetchStatus.IDLE, error: null };
  if (!ofOne.includes(currentScreen)) return { ...atRest, loads: withoutFailures(state.loads) };
  // The school's own pages name it otherwise.
  const named = params.communityTitle ?? params.communitySlug;
  const slug = typeof named === "string" ? named : "";
  const postId = Number(params.postId) || 0;
  // The page beneath keeps the name by which a link opened it, however that was spelt.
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
    // Others have written since. The posts of the last visit stay in view until the first page has come again.
    ...(isNewVisit && {
      currentCommunityContents: { ...state.currentCommunityContents, pageNumber: undefined },
    }),
    currentCommunityId: isOther ? slug : state.currentCommunityId,
    currentCommunityPostId: postId,
    currentCommunityPost: isHeld ? state.currentCommunityPost : null,
    loads: isHeld && post ? { ...loads, post } : loads,
  };
}
