import { fetchStatus, likeContentTypes, notifications } from "@/core/constants";
import type { Action } from "@/core/store";
import { entriesOf } from "@/core/utils";
import { discussionActions } from "@/courses";
import { newsfeedActions } from "@/newsfeed";
import { userLikeActions } from "../likes/reducer";
import type { CommunityProductAnswer } from "./answers";
import { communityActions as actions, communityStates as steps } from "./constants";
import { addMemberFromList, handleMemberBan, removeMemberFromList, setCommunityMembersList } from "./members";
import { setStateOnNavigationChanged } from "./moving";
import { addPage, applyUpdate, byId, changePosts, likeWith } from "./posts";
import {
  setCommunitesList,
  setCommunityDetails,
  toCommunityPost,
  toMember,
  toOpenPost,
  toProduct,
} from "./records";
import { type CommunityState, initialState, type LoadName } from "./state";

type Reduce = (state: CommunityState, action: Action) => Partial<CommunityState>;
type Three = (typeof actions)["LIST"];

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/** A read. Its answer counts while nothing else has been asked for in its place. */
const read = (
  name: LoadName,
  { REQUEST, SUCCESS: TAKEN, FAILURE }: Record<keyof Three, string>,
  take: Reduce,
) => ({
  [REQUEST]: ((state, { of }) => ({
    loads: { ...state.loads, [name]: { of, status: IN_PROGRESS } },
  })) as Reduce,
  [TAKEN]: ((state, action) =>
    state.loads[name]?.of === action.of
      ? { ...take(state, action), loads: { ...state.loads, [name]: { of: action.of, status: SUCCESS } } }
      : {}) as Reduce,
  [FAILURE]: ((state, { of, error }) =>
    state.loads[name]?.of === of
      ? { loads: { ...state.loads, [name]: { of, status: FAILED, error } } }
      : {}) as Reduce,
});

/** Something that the learner does. */
const write = (
  step: number,
  { REQUEST, SUCCESS: TAKEN, FAILURE }: Record<keyof Three, string>,
  take: Reduce,
) => ({
  [REQUEST]: ((_, action) => ({
    communityState: action.step ?? step,
    fetchStatus: IN_PROGRESS,
    error: null,
  })) as Reduce,
  [TAKEN]: ((state, action) => ({ ...take(state, action), fetchStatus: SUCCESS })) as Reduce,
  [FAILURE]: ((_, { error }) => ({ fetchStatus: FAILED, error })) as Reduce,
});

const isOpen = ({ currentCommunityDetails: details }: CommunityState, communityId: number) =>
  details?.id === communityId;

const setStatus = (state: CommunityState, userId: number, status?: string) =>
  changePosts(
    state,
    ({ user }) => user.id === userId,
    (post) => ({ ...post, user: { ...post.user, status } }),
  );

const like =
  (isAdded: boolean): Reduce =>
  (state, { contentType, contentId, data }) =>
    Number(contentType) === likeContentTypes.COMMUNITY
      ? changePosts(state, byId(contentId), likeWith(isAdded ? data.user_like.id : 0))
      : {};

/** The posts' own answer can lack what the likes tell. */
const markLiked: Reduce = (state, { data }) => {
  if (Number(data.contentType) !== likeContentTypes.COMMUNITY) return {};
  const likes = new Map<number, number>(
    data.liked_contents.map((one: { content_id: number; id: number }) => [one.content_id, one.id]),
  );
  return changePosts(
    state,
    ({ id }) => likes.has(id),
    (post) => ({ ...post, isLiked: true, likeId: likes.get(post.id) ?? 0 }),
  );
};

const bookmark =
  (isAdded: boolean): Reduce =>
  (state, { data, postId, bookmarkId }) => {
    const id = Number(data?.postId ?? postId ?? data);
    const held = isAdded ? Number(data?.bookmarkId ?? bookmarkId ?? 0) : 0;
    return changePosts(state, byId(id), (post) => ({ ...post, isBookmarked: isAdded, bookmarkId: held }));
  };

/** Comments on a post are questions of its discussions. */
const comment =
  (step: 1 | -1): Reduce =>
  (state, { response }) =>
    changePosts(state, byId(Number(response?.post_id)), (post) => ({
      ...post,
      totalDiscussions: Math.max(0, post.totalDiscussions + step),
    }));

const afresh: Reduce = () => initialState;

/** Some communities are open to whoever holds a product. What is shown stays until the answer comes. */
const askMembershipAnew: Reduce = ({ loads: { list: _, details: __, ...loads } }) => ({ loads });

const table: Record<string, Reduce> = {
  ...read("list", actions.LIST, (_, { data }) => ({ communitiesList: setCommunitesList(data) })),
  ...read("details", actions.DETAILS, (_, { data }) => {
    const currentCommunityDetails = setCommunityDetails(data);
    // A link may spell the slug otherwise.
    return { currentCommunityDetails, currentCommunityId: currentCommunityDetails.slug };
  }),
  ...read("contents", actions.CONTENTS, (state, { data, communityId, page }) =>
    isOpen(state, communityId)
      ? { currentCommunityContents: addPage(state.currentCommunityContents, data, page <= 1) }
      : {},
  ),
  ...read("post", actions.POST, (state, { data, of }) =>
    of === state.currentCommunityPostId
      ? { currentCommunityPost: data.community_content ? toOpenPost(data.community_content) : null }
      : {},
  ),
  ...read("products", actions.PRODUCTS, (state, { data, of }) =>
    isOpen(state, of)
      ? { communityProductsList: entriesOf(data.products as CommunityProductAnswer[]).map(toProduct) }
      : {},
  ),
  ...read("members", actions.MEMBERS, (state, { data, communityId, page }) =>
    isOpen(state, communityId)
      ? { communityMembers: setCommunityMembersList(state.communityMembers, data, page <= 1) }
      : {},
  ),
  ...write(steps.CREATE_COMMUNITY_POST, actions.CREATE_POST, (state, { data, communityId }) => {
    if (!isOpen(state, communityId)) return {};
    const post = toCommunityPost(data.post);
    const { contentList, ...contents } = state.currentCommunityContents;
    return {
      currentCommunityContents: {
        ...contents,
        contentList: [post, ...contentList.filter(({ id }) => id !== post.id)],
      },
      currentCommunityPostId: post.id,
    };
  }),
  ...write(steps.UPDATE_POST, actions.UPDATE_POST, (state, { data }) => applyUpdate(state, data)),
  ...write(steps.DELETE_POST, actions.DELETE_POST, ({ currentCommunityContents: contents }, { postId }) => ({
    currentCommunityContents: {
      ...contents,
      contentList: contents.contentList.filter(({ id }) => id !== postId),
    },
  })),
  ...write(steps.FETCH_ADJACENT_POST, actions.ADJACENT_POST, (state, { data, postId }) => {
    // The learner has moved on meanwhile.
    if (state.currentCommunityPost?.id !== postId || !data.community_content) return {};
    const post = toOpenPost(data.community_content);
    return { currentCommunityPost: post, currentCommunityPostId: post.id };
  }),
  ...write(steps.JOIN_COMMUNITY, actions.JOIN, (state, { communityId, member, data }) => {
    const { currentCommunityDetails: details } = state;
    const { list: _, ...loads } = state.loads;
    if (!details || details.id !== communityId) return { loads };
    const memberCount = details.memberCount + Number(!details.isMember);
    const joined = toMember({ ...member, joined_on: data?.member?.created_at });
    return {
      loads,
      currentCommunityDetails: { ...details, isMember: true, memberCount },
      communityMembers: addMemberFromList(state.communityMembers, joined),
    };
  }),
  ...write(steps.REMOVE_USER, actions.REMOVE_USER, (state, { memberId }) => ({
    ...setStatus(state, memberId),
    communityMembers: removeMemberFromList(state.communityMembers, memberId),
  })),
  ...write(steps.BAN_USER, actions.BAN_USER, (state, { memberId, data, ...asked }) => {
    const status = data?.community_user?.status ?? asked.status;
    return {
      ...setStatus(state, memberId, status),
      communityMembers: handleMemberBan(state.communityMembers, memberId, status),
    };
  }),
  [actions.URL_TOKEN]: (state, { communityId, data }) =>
    isOpen(state, communityId) ? { urlToken: data } : {},
  [notifications.NEW_USER_LIKE_ADDED]: like(true),
  [notifications.USER_LIKE_REMOVED]: like(false),
  [userLikeActions.FETCH_LIKED_CONTENTS_SUCCESS]: markLiked,
  [notifications.COURSE_PURCHASED]: askMembershipAnew,
  [discussionActions.POST_QUESTION_SUCCESS]: comment(1),
  [discussionActions.DELETE_QUESTION_SUCCESS]: comment(-1),
  [newsfeedActions.ADD_BOOKMARK_SUCCESS]: bookmark(true),
  [newsfeedActions.DELETE_BOOKMARK_SUCCESS]: bookmark(false),
  [notifications.NAVIGATION_CHANGED]: (state, action) => setStateOnNavigationChanged(state, action as never),
  [notifications.USER_SIGNEDIN]: afresh,
  [notifications.USER_SIGNEDOUT]: afresh,
  [notifications.CLEAR_CACHE]: ({ currentCommunityId, currentCommunityPostId }) => ({
    ...initialState,
    currentCommunityId,
    currentCommunityPostId,
  }),
};

export function reducer(state: CommunityState = initialState, action: Action): CommunityState {
  const reduce = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
  return reduce ? { ...state, ...reduce(state, action) } : state;
}
