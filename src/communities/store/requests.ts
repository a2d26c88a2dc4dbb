/*
 * Turns community operations into HTTP requests and store actions. Each creator takes its own
 * arguments first and returns a function of the store context, which sends the request. Reads go
 * through `run` with a key and repeat that key as `of` in their actions, so that a result can be
 * matched to what was requested. Writes go through `send` without a key, and their success actions
 * carry the ids or data that the change concerns. The upload token uses neither helper and reports
 * only success.
 */
import { deleteOnce, type RequestFailure, run, send } from "@/core/app-state";
import { getCustomerConfig, getSchoolConfig, isSwitchedOn } from "@/core/config";
import { type CommunityMemberStatus, communityMemberStatus, userRole } from "@/core/enums";
import type { Bundle } from "@/core/store";
import type {
  CommunitiesAnswer,
  CommunityDetailsAnswer,
  CommunityMemberAnswer,
  CommunityMembersAnswer,
  CommunityPostAnswer,
  CommunityPostReply,
  CommunityPostsAnswer,
  CommunityProductAnswer,
} from "./answers";
import { communityActions as actions, communityStates, communityUrls as urls } from "./constants";
import type { Wanted } from "./declarations";
import { sendPost } from "./sendPost";

/**
 * A function rather than a constant, so that the school id is read anew for each request. The
 * configuration can be replaced while the app runs.
 */
const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

type Names = typeof actions;
type Reads = Names["LIST" | "DETAILS" | "CONTENTS" | "POST" | "PRODUCTS" | "MEMBERS"];
type Writes = Names["CREATE_POST" | "UPDATE_POST" | "DELETE_POST" | "ADJACENT_POST" | "JOIN" | "REMOVE_USER"];

/** Common part of all read requests. The caller adds the request itself and the success action. */
const asking = ({ REQUEST, FAILURE }: Reads, of: Wanted["of"]) => ({
  start: { type: REQUEST, of },
  key: of,
  fail: (error: RequestFailure) => ({ type: FAILURE, error, of }),
});

/**
 * Write actions carry no `of`, so a failure says which kind of write failed but not for which post
 * or member.
 */
const writing = ({ REQUEST, FAILURE }: Writes) => ({
  start: { type: REQUEST },
  fail: (error: RequestFailure) => ({ type: FAILURE, error }),
});

/**
 * An update sends the draft as it stands, so null, false and empty text reach the server. Creation
 * goes through `sendPost`, which drops such values, so there they count the same as a missing
 * field.
 */
export interface CommunityPostDraft {
  title?: string;
  slug?: string;
  content?: string;
  /** Null removes the file. */
  featured_image?: string | null;
  attachment_url?: string | null;
  summary?: string;
  pinned?: boolean;
  is_answered?: boolean;
}

/**
 * Parameter types of the creators below come from `Bundle` through this list. A new creator has to
 * be named here too, or the object literal doesn't compile.
 */
type Requests = Pick<
  Bundle,
  | "doFetchCommunities"
  | "doFetchCommunityDetails"
  | "doFetchCommunityContent"
  | "doFetchCommunityPostDetails"
  | "doFetchCommunityProductsList"
  | "doFetchCommunityMembersList"
  | "doFetchCommunityUrlToken"
  | "doCreateCommunityPost"
  | "doUpdateCommunityPost"
  | "doDeleteCommunityPost"
  | "doFetchNextCommunityPost"
  | "doJoinCommunity"
  | "doRemoveUser"
  | "doBanUser"
>;

export const requests: Requests = {
  doFetchCommunities: (segmentId) => (context) => {
    const hasSegments =
      isSwitchedOn(getSchoolConfig().segment_enabled) || isSwitchedOn(getCustomerConfig().segment_enabled);
    // The filter needs both a segment id and the feature switched on for the school or the
    // customer. Id 0 is falsy and so sends no filter either.
    const segment = segmentId && hasSegments ? { segment_id: segmentId } : {};
    // Null and undefined share key 0 with segment 0, because all of them send the same unfiltered
    // request.
    const of = segmentId ?? 0;
    return run<CommunitiesAnswer>(context, {
      ...asking(actions.LIST, of),
      request: () => context.httpApi.get(urls.COMMUNITIES, { ...school(), ...segment }),
      succeed: (data) => ({ type: actions.LIST.SUCCESS, data, of }),
    });
  },
  doFetchCommunityDetails: (slug) => (context) =>
    run<CommunityDetailsAnswer>(context, {
      ...asking(actions.DETAILS, slug),
      request: () => context.httpApi.get(urls.details(slug), school()),
      succeed: (data) => ({ type: actions.DETAILS.SUCCESS, data, of: slug }),
    }),
  // `isFurther` follows from the page unless the caller passes it: page 1 gives false, page 3
  // gives true.
  doFetchCommunityContent:
    (communityId, page = 1, isFurther = page > 1) =>
    (context) => {
      // Each page counts as a request of its own: page 2 of community 12 has the key "12/2".
      const of = `${communityId}/${page}`;
      return run<CommunityPostsAnswer>(context, {
        ...asking(actions.CONTENTS, of),
        request: () => context.httpApi.get(urls.contents(communityId), { ...school(), page }),
        // The community and the page are passed separately as well, so that a reducer needn't take
        // the combined key apart.
        succeed: (data) => ({ type: actions.CONTENTS.SUCCESS, data, of, communityId, page, isFurther }),
      });
    },
  doFetchCommunityPostDetails: (communityId, postId, isAnew) => (context) =>
    run<CommunityPostReply>(context, {
      ...asking(actions.POST, postId),
      isAnew,
      request: () =>
        context.httpApi.get(urls.post(communityId, postId), isAnew ? { forceRefresh: true } : {}),
      succeed: (data) => ({ type: actions.POST.SUCCESS, data, of: postId }),
    }),
  doFetchCommunityProductsList: (communityId) => (context) =>
    run<{ products?: CommunityProductAnswer[] | null }>(context, {
      ...asking(actions.PRODUCTS, communityId),
      // Here the school id is part of the path, so the query stays empty.
      request: () =>
        context.httpApi.get(urls.products(getCustomerConfig().SCHOOL_ID as number, communityId), {}),
      succeed: (data) => ({ type: actions.PRODUCTS.SUCCESS, data, of: communityId }),
    }),
  doFetchCommunityMembersList:
    (communityId, page = 1) =>
    (context) => {
      const of = `${communityId}/${page}`;
      return run<CommunityMembersAnswer>(context, {
        ...asking(actions.MEMBERS, of),
        request: () => context.httpApi.get(urls.members(communityId), { ...school(), page }),
        succeed: (data) => ({ type: actions.MEMBERS.SUCCESS, data, of, communityId, page }),
      });
    },
  doFetchCommunityUrlToken:
    (communityId, role) =>
    async ({ httpApi, dispatch }) => {
      // Any role other than student, including a missing one, asks for the staff token.
      const url = role === userRole.STUDENT ? urls.learnerToken(communityId) : urls.staffToken(communityId);
      // A failure becomes undefined. Nothing is dispatched then, the caller's promise still
      // resolves, and the store keeps the token it had.
      const answer = await httpApi
        .get<{ url_token?: string }>(url, { community_id: communityId })
        .catch(() => undefined);
      if (answer) dispatch({ type: actions.URL_TOKEN, communityId, data: answer.response.url_token });
    },
  doCreateCommunityPost: (communityId, postTypeId, draft, note) => (context) =>
    send(context, {
      ...writing(actions.CREATE_POST),
      request: () => sendPost(context, communityId, postTypeId, draft, note),
      succeed: (data) => ({ type: actions.CREATE_POST.SUCCESS, data, communityId }),
    }),
  doUpdateCommunityPost: (communityId, postId, draft) => (context) => {
    const url = urls.post(communityId, postId);
    // The request calls the text `content`, but a post record calls it `published_content`. The
    // check is for undefined, not for truthiness, so that cleared text counts as a change: {
    // title: "A", content: "" } becomes { title: "A", published_content: "" }.
    const { content, ...changed } = draft;
    const known = { ...changed, ...(content !== undefined && { published_content: content }) };
    return send<{ post?: CommunityPostAnswer } | null>(context, {
      ...writing(actions.UPDATE_POST),
      request: () => context.httpApi.patch(url, { community_post: draft }),
      // Later spreads win: the server's values replace those of the draft, and the id comes last
      // so that it is always the requested one. If the answer is null or has no post, the draft's
      // values alone describe the change.
      succeed: (answer) => ({
        type: actions.UPDATE_POST.SUCCESS,
        data: { ...known, ...answer?.post, id: postId },
      }),
    });
  },
  doDeleteCommunityPost: (communityId, postId) => (context) =>
    send(context, {
      ...writing(actions.DELETE_POST),
      request: () => deleteOnce(postId, context.httpApi.delete(urls.post(communityId, postId))),
      succeed: () => ({ type: actions.DELETE_POST.SUCCESS, postId }),
    }),
  doFetchNextCommunityPost:
    (communityId, postId, previous = false) =>
    (context) =>
      send<CommunityPostReply>(context, {
        ...writing(actions.ADJACENT_POST),
        request: () =>
          context.httpApi.get(urls.nextPost(communityId, postId), previous ? { previous: true } : {}),
        // `postId` is the post that the learner came from, while `data` holds the neighbouring
        // one.
        succeed: (data) => ({ type: actions.ADJACENT_POST.SUCCESS, data, postId }),
      }),
  doJoinCommunity: (communityId, memberId) => (context) => {
    const { store } = context;
    // Describes the new member from the signed-in learner's own data, so `memberId` has to be that
    // learner's id. The values are read before the request is sent.
    const member: CommunityMemberAnswer = {
      id: memberId,
      name: store.selectSharedUserName(),
      email: store.selectSharedUserEmail(),
      profile_photo_file_name: store.selectSharedUserProfilePhoto(),
    };
    return send<{ member?: { created_at?: string } } | null>(context, {
      ...writing(actions.JOIN),
      request: () => context.httpApi.post(urls.members(communityId), { member_id: memberId }),
      succeed: (data) => ({ type: actions.JOIN.SUCCESS, data, communityId, member }),
    });
  },
  doRemoveUser: (communityId, memberId) => (context) =>
    send(context, {
      ...writing(actions.REMOVE_USER),
      request: () => deleteOnce(memberId, context.httpApi.delete(urls.member(communityId, memberId))),
      succeed: () => ({ type: actions.REMOVE_USER.SUCCESS, memberId }),
    }),
  doBanUser: (communityId, memberId, status) => (context) => {
    // Any status other than `isBanned` counts as lifting the ban.
    const step =
      status === communityMemberStatus.isBanned ? communityStates.BAN_USER : communityStates.UNBAN_USER;
    return send<{ community_user?: { status?: CommunityMemberStatus } } | null>(context, {
      start: { type: actions.BAN_USER.REQUEST, step },
      request: () =>
        context.httpApi.patch(urls.member(communityId, memberId), { community_user: { status } }),
      // The requested status goes along with the answer, in which the status may be missing.
      succeed: (data) => ({ type: actions.BAN_USER.SUCCESS, data, memberId, status }),
      fail: (error) => ({ type: actions.BAN_USER.FAILURE, error }),
    });
  },
};
