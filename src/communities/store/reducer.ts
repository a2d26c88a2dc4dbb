/*
 * Computes the next community state for each action. `reducer` passes the handlers in `changes` to
 * `changeBy` and merges the resulting partial state over the old one, so a handler returns only
 * the fields it changes. Reads go through `ask`, `take` and `miss`, which keep one entry per kind
 * of request in `loads`. The learner's changes go through `begin`, `done` and `fail`, which share
 * a single `fetchStatus`. Handlers that drop the list or the details from `loads` thereby cause a
 * new fetch, because the reactors look there for what has been requested.
 */
import type { Failed } from "@/core/app-state";
import {
  apiErrorCodes,
  fetchStatus,
  type LikeContentType,
  likeContentTypes,
  notifications,
} from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { entriesOf, pageAfterRemoval } from "@/core/utils";
import { discussionActions } from "@/courses";
import { newsfeedActions } from "@/newsfeed";
import { userLikeActions } from "../likes/reducer";
import { communityActions as actions, communityStates as steps } from "./constants";
import type { Wanted } from "./declarations";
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
import { type CommunityState, initialState, type Load, type LoadName } from "./state";

type Change = Partial<CommunityState>;
/**
 * An empty object means that the handler leaves the state's fields as they are.
 */
type Reduce<Told> = (state: CommunityState, told: Told) => Change;

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Replaces the whole entry, so the error of an earlier attempt disappears when the request starts
 * again.
 */
const withLoad = ({ loads }: CommunityState, name: LoadName, load: Load): Change => ({
  loads: { ...loads, [name]: load },
});

// `ask`, `take` and `miss` handle the start, success and failure of a read request. A response is ignored if
// other content was requested in the meantime.
const ask =
  (name: LoadName): Reduce<Wanted> =>
  (state, { of }) =>
    withLoad(state, name, { of, status: IN_PROGRESS });
/**
 * If `12/1` and then `15/1` are requested, the response for `12/1` finds `15/1` in `loads` and
 * changes nothing. The same happens if the entry has been dropped since the request started.
 * `withLoad` comes last and starts from the old `loads`, so a `loads` returned by `change` would
 * be lost.
 */
const take =
  <Told extends Wanted>(name: LoadName, change: Reduce<Told>): Reduce<Told> =>
  (state, told) =>
    state.loads[name]?.of === told.of
      ? { ...change(state, told), ...withLoad(state, name, { of: told.of, status: SUCCESS }) }
      : {};
const miss =
  (name: LoadName): Reduce<Wanted & Failed> =>
  (state, { of, error }) =>
    state.loads[name]?.of === of ? withLoad(state, name, { of, status: FAILED, error }) : {};

/** State while the server handles a change by the learner. */
const begin = (communityState: number) => () => ({ communityState, fetchStatus: IN_PROGRESS, error: null });
/**
 * Sets the status even if `change` returns nothing, for instance because the learner has moved on.
 * Otherwise the status would stay at `IN_PROGRESS`. `communityState` is kept, so it still tells
 * which change has succeeded.
 */
const done =
  <Told>(change: Reduce<Told>): Reduce<Told> =>
  (state, told) => ({ ...change(state, told), fetchStatus: SUCCESS });
/**
 * `communityState` still names the step that failed. For other error codes, the spread of `false`
 * adds nothing.
 */
const fail: Reduce<Failed> = (state, { error }) => ({
  // A 403 response can mean that the learner has been removed or banned, so the community is fetched again.
  ...(error.errorCode === apiErrorCodes.FORBIDDEN && askDetailsAnew(state)),
  fetchStatus: FAILED,
  error,
});

/**
 * Also false while no details are loaded. The comparison is strict, so the text "12" doesn't match
 * the id 12.
 */
const isOpen = ({ currentCommunityDetails: details }: CommunityState, communityId: number | string) =>
  details?.id === communityId;

/**
 * Marks the communities as stale, because their members or contents have changed. The old data stays visible until the
 * new response arrives.
 */
const askDetailsAnew = ({ loads: { list: _, details: __, ...loads } }: CommunityState) => ({ loads });

/**
 * Removes the post from the list and marks the communities as stale, since their post counts have
 * changed.
 */
function withoutPost(state: CommunityState, postId: number) {
  const { currentCommunityContents: held } = state;
  const contentList = held.contentList.filter(({ id }) => id !== postId);
  // A deletion moves the later posts forward on the server, so the number of the last loaded page
  // may no longer fit. It is left alone if the list didn't contain the post. An undefined number
  // has to stay undefined, because it makes the reactor fetch the first page.
  const pageNumber =
    held.pageNumber && contentList.length < held.contentList.length
      ? pageAfterRemoval(held.pageNumber, held.totalMatchedPages)
      : held.pageNumber;
  return { ...askDetailsAnew(state), currentCommunityContents: { ...held, contentList, pageNumber } };
}

/**
 * Changes the author's status on all loaded posts of this user, including the open one. Without
 * `status`, as after a removal, the old status is cleared.
 */
const setStatus = (state: CommunityState, userId: number, status?: string) =>
  changePosts(
    state,
    ({ user }) => user.id === userId,
    (post) => ({ ...post, user: { ...post.user, status } }),
  );

interface Liked {
  contentType: LikeContentType;
  contentId: number;
}

/**
 * Without the check of the type, a like of other content could mark a post that happens to have
 * the same id. A `likeId` of 0 takes the like back.
 */
const mark = (state: CommunityState, { contentType, contentId }: Liked, likeId: number) =>
  contentType === likeContentTypes.COMMUNITY ? changePosts(state, byId(contentId), likeWith(likeId)) : {};

/**
 * Marks the posts that the learner likes. The response with the posts may lack the likes, which come from a separate
 * request.
 */
const markLiked: Reduce<Action<typeof userLikeActions.FETCH_LIKED_CONTENTS_SUCCESS>> = (state, { data }) => {
  if (data.contentType !== likeContentTypes.COMMUNITY) return {};
  // Leads from the post's id to the like's id: an entry with `content_id` 8 and `id` 31 gives post
  // 8 the `likeId` 31. Unlike in `mark`, the like count isn't changed, because these likes aren't
  // new.
  const likes = new Map(data.liked_contents.map((one) => [one.content_id, one.id]));
  return changePosts(
    state,
    ({ id }) => likes.has(id),
    (post) => ({ ...post, isLiked: true, likeId: likes.get(post.id) ?? 0 }),
  );
};

/** A `bookmarkId` of 0 removes the bookmark. */
const setBookmark = (state: CommunityState, postId: number, bookmarkId: number) =>
  changePosts(state, byId(postId), (post) => ({
    ...post,
    isBookmarked: bookmarkId > 0,
    bookmarkId,
  }));

/**
 * Comments on a post are stored as questions of its discussion, so new and deleted questions change the post's comment
 * count.
 */
const comment =
  (step: 1 | -1): Reduce<{ response: { post_id?: number | null } }> =>
  (state, { response }) =>
    changePosts(state, byId(Number(response.post_id)), (post) => ({
      ...post,
      totalDiscussions: Math.max(0, post.totalDiscussions + step),
    }));

/**
 * Signing in or out discards everything, so one learner's communities and memberships don't remain
 * for the next.
 */
const afresh = () => initialState;

/**
 * For posts, products and members, two checks apply: `take` makes sure that the response belongs
 * to the latest request, and `isOpen` that its community is still the open one. Responses that
 * fail the second check still complete their entry in `loads`.
 */
const reads: Changes<CommunityState, Change> = {
  [actions.LIST.REQUEST]: ask("list"),
  [actions.LIST.SUCCESS]: take("list", (_, { data }) => ({ communitiesList: setCommunitesList(data) })),
  [actions.LIST.FAILURE]: miss("list"),
  [actions.DETAILS.REQUEST]: ask("details"),
  [actions.DETAILS.SUCCESS]: take("details", (_, { data }) => {
    const currentCommunityDetails = setCommunityDetails(data);
    // The link that opened the page may spell the slug differently, so the slug from the response is stored.
    return { currentCommunityDetails, currentCommunityId: currentCommunityDetails.slug };
  }),
  [actions.DETAILS.FAILURE]: miss("details"),
  [actions.CONTENTS.REQUEST]: ask("contents"),
  [actions.CONTENTS.SUCCESS]: take("contents", (state, { data, communityId, isFurther }) =>
    isOpen(state, communityId)
      ? { currentCommunityContents: addPage(state.currentCommunityContents, data, !isFurther) }
      : {},
  ),
  [actions.CONTENTS.FAILURE]: miss("contents"),
  [actions.POST.REQUEST]: ask("post"),
  [actions.POST.SUCCESS]: take("post", (state, { data, of }) =>
    of === state.currentCommunityPostId
      ? { currentCommunityPost: data.community_content ? toOpenPost(data.community_content) : null }
      : {},
  ),
  [actions.POST.FAILURE]: miss("post"),
  [actions.PRODUCTS.REQUEST]: ask("products"),
  [actions.PRODUCTS.SUCCESS]: take("products", (state, { data, of }) =>
    isOpen(state, of) ? { communityProductsList: entriesOf(data.products).map(toProduct) } : {},
  ),
  [actions.PRODUCTS.FAILURE]: miss("products"),
  [actions.MEMBERS.REQUEST]: ask("members"),
  [actions.MEMBERS.SUCCESS]: take("members", (state, { data, communityId, page }) =>
    isOpen(state, communityId)
      ? { communityMembers: setCommunityMembersList(state.communityMembers, data, page <= 1) }
      : {},
  ),
  [actions.MEMBERS.FAILURE]: miss("members"),
  // Doesn't go through `take`, because `loads` has no entry for tokens. Only `isOpen` keeps the
  // late token of another community out of the state.
  [actions.URL_TOKEN]: (state, { communityId, data }) =>
    isOpen(state, communityId) ? { urlToken: data } : {},
};

/**
 * Posts, members and details are changed only after the server has confirmed, so a failure has
 * nothing to undo.
 */
const writes: Changes<CommunityState, Change> = {
  [actions.CREATE_POST.REQUEST]: begin(steps.CREATE_COMMUNITY_POST),
  [actions.CREATE_POST.SUCCESS]: done((state, { data, communityId }) => {
    // The learner may have opened another community while the post was sent. Its list must not
    // receive the post, and only the status is updated.
    if (!isOpen(state, communityId)) return {};
    const post = toCommunityPost(data.post);
    const { contentList, ...contents } = state.currentCommunityContents;
    // The new post goes to the top, and an entry with the same id is dropped, so a repeated
    // response doesn't show it twice. The page numbers stay as they are, because `addPage` skips
    // posts that reappear on the next page.
    return {
      ...askDetailsAnew(state),
      currentCommunityContents: {
        ...contents,
        contentList: [post, ...contentList.filter(({ id }) => id !== post.id)],
      },
      currentCommunityPostId: post.id,
    };
  }),
  [actions.CREATE_POST.FAILURE]: fail,
  [actions.UPDATE_POST.REQUEST]: begin(steps.UPDATE_POST),
  [actions.UPDATE_POST.SUCCESS]: done((state, { data }) => applyUpdate(state, data)),
  [actions.UPDATE_POST.FAILURE]: fail,
  [actions.DELETE_POST.REQUEST]: begin(steps.DELETE_POST),
  [actions.DELETE_POST.SUCCESS]: done((state, { postId }) => withoutPost(state, postId)),
  [actions.DELETE_POST.FAILURE]: fail,
  [actions.ADJACENT_POST.REQUEST]: begin(steps.FETCH_ADJACENT_POST),
  [actions.ADJACENT_POST.SUCCESS]: done((state, { data, postId }) => {
    // The response is ignored if the learner has opened another post in the meantime.
    if (state.currentCommunityPost?.id !== postId || !data.community_content) return {};
    const post = toOpenPost(data.community_content);
    // Post and id have to change together. `POST.SUCCESS` compares its `of` with the id, so a late
    // response for the previous post can't replace this one.
    return { currentCommunityPost: post, currentCommunityPostId: post.id };
  }),
  [actions.ADJACENT_POST.FAILURE]: fail,
  [actions.JOIN.REQUEST]: begin(steps.JOIN_COMMUNITY),
  [actions.JOIN.SUCCESS]: done((state, { communityId, member, data }) => {
    const { currentCommunityDetails: details } = state;
    // Only the list is marked as stale. The details are corrected below, without another request.
    const { list: _, ...loads } = state.loads;
    if (!details || details.id !== communityId) return { loads };
    // Adds 1 only for a new member: 40 becomes 41, but stays 40 if the learner was a member
    // already.
    const memberCount = details.memberCount + Number(!details.isMember);
    // `toMember` gives the learner's record the same form as the records in the member pages. The
    // join date is that of the response.
    const joined = toMember({ ...member, joined_on: data?.member?.created_at });
    return {
      loads,
      currentCommunityDetails: { ...details, isMember: true, memberCount },
      communityMembers: addMemberFromList(state.communityMembers, joined),
    };
  }),
  // The learner may have joined although the response was lost, so the community is fetched again.
  [actions.JOIN.FAILURE]: (state, told) => ({ ...fail(state, told), ...askDetailsAnew(state) }),
  [actions.REMOVE_USER.REQUEST]: begin(steps.REMOVE_USER),
  [actions.REMOVE_USER.SUCCESS]: done((state, { memberId }) => ({
    ...askDetailsAnew(state),
    ...setStatus(state, memberId),
    communityMembers: removeMemberFromList(state.communityMembers, memberId),
  })),
  [actions.REMOVE_USER.FAILURE]: fail,
  // `begin(step)` returns a handler, hence the second call. The step comes with the action, so one
  // entry serves each status that can be set.
  [actions.BAN_USER.REQUEST]: (_, { step }) => begin(step)(),
  [actions.BAN_USER.SUCCESS]: done((state, { memberId, data, ...asked }) => {
    // The status in the response takes precedence over the requested one, which is used only if
    // the response has none.
    const status = data?.community_user?.status ?? asked.status;
    // The status is stored twice, with the author of each post and in the member list, so both
    // have to be updated.
    return {
      ...setStatus(state, memberId, status),
      communityMembers: handleMemberBan(state.communityMembers, memberId, status),
    };
  }),
  [actions.BAN_USER.FAILURE]: fail,
};

/**
 * Besides the store's own requests, the state follows likes, bookmarks, comments, purchases and
 * navigation that are handled elsewhere, so loaded posts stay current without another fetch.
 */
const changes: Changes<CommunityState, Change> = {
  ...reads,
  ...writes,
  // The like's id is stored with the post, and because it is above 0, `likeWith` marks the post as
  // liked.
  [notifications.NEW_USER_LIKE_ADDED]: (state, told) => mark(state, told, told.data.user_like.id),
  [notifications.USER_LIKE_REMOVED]: (state, told) => mark(state, told, 0),
  [userLikeActions.FETCH_LIKED_CONTENTS_SUCCESS]: markLiked,
  // The purchased product may give access to more communities, so the communities are fetched again.
  [notifications.COURSE_PURCHASED]: askDetailsAnew,
  [discussionActions.POST_QUESTION_SUCCESS]: comment(1),
  [discussionActions.DELETE_QUESTION_SUCCESS]: comment(-1),
  // If no loaded community post has this id, each post stays as it was.
  [newsfeedActions.ADD_BOOKMARK_SUCCESS]: (state, { data }) =>
    setBookmark(state, data.postId, data.bookmarkId),
  // Here `data` is the post's id itself, not an object as for a new bookmark.
  [newsfeedActions.DELETE_BOOKMARK_SUCCESS]: (state, { data }) => setBookmark(state, data, 0),
  [notifications.NAVIGATION_CHANGED]: setStateOnNavigationChanged,
  [notifications.USER_SIGNEDIN]: afresh,
  [notifications.USER_SIGNEDOUT]: afresh,
  // The slug and the post id are kept because the reactors need them to fetch the open page again.
  // Without the slug, the details would not be requested until the learner navigates.
  [notifications.CLEAR_CACHE]: ({ currentCommunityId, currentCommunityPostId }) => ({
    ...initialState,
    currentCommunityId,
    currentCommunityPostId,
  }),
};

export function reducer(state: CommunityState = initialState, action: Action): CommunityState {
  const change = changeBy(changes, state, action);
  // Without a change, the same object is returned, so unrelated actions don't look like an update.
  return change ? { ...state, ...change } : state;
}
