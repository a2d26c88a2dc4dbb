import { deleteOnce, type Operation, run, send } from "@/core/app-state";
import { getCustomerConfig, getSchoolConfig, isSwitchedOn } from "@/core/config";
import type { ActionContext, Bundle } from "@/core/store";
import { communityMemberStatus, userRole } from "@/ui-mobile/enums";
import type { CommunityMemberAnswer, CommunityPostAnswer } from "./answers";
import { communityActions as actions, communityStates, communityUrls as urls } from "./constants";
import { sendPost } from "./sendPost";

type Three = (typeof actions)[Exclude<keyof typeof actions, "URL_TOKEN">];

const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

interface Wanted {
  of: number | string;
  communityId?: number;
  page?: number;
}

const get = (
  context: ActionContext,
  { REQUEST, SUCCESS, FAILURE }: Three,
  wanted: Wanted,
  url: string,
  query: Record<string, unknown> = {},
  isAnew = false,
) =>
  run<object>(context, {
    start: { type: REQUEST, ...wanted },
    key: wanted.of,
    isAnew,
    request: () => context.httpApi.get<object>(url, query),
    succeed: (data) => ({ type: SUCCESS, data, ...wanted }),
    fail: (error) => ({ type: FAILURE, error, ...wanted }),
  });

/** Ends in nothing, or in why the server did not take it. */
const change = (
  context: ActionContext,
  { REQUEST, SUCCESS, FAILURE }: Three,
  request: Operation<object>["request"],
  facts: object,
) =>
  send<object>(context, {
    start: { type: REQUEST, ...facts },
    request,
    succeed: (data) => ({ type: SUCCESS, data, ...facts }),
    fail: (error) => ({ type: FAILURE, error, ...facts }),
  });

export interface CommunityPostDraft {
  title?: string;
  slug?: string;
  content?: string;
  /** Null takes the file away. */
  featured_image?: string | null;
  attachment_url?: string | null;
  summary?: string;
  pinned?: boolean;
  is_answered?: boolean;
}

const given = (draft: object) => Object.fromEntries(Object.entries(draft).filter(([, value]) => value));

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
    const segment = segmentId && hasSegments ? { segment_id: segmentId } : {};
    return get(context, actions.LIST, { of: segmentId ?? 0 }, urls.COMMUNITIES, { ...school(), ...segment });
  },
  doFetchCommunityDetails: (slug) => (context) =>
    get(context, actions.DETAILS, { of: slug }, urls.details(slug), school()),
  doFetchCommunityContent:
    (communityId, page = 1) =>
    (context) => {
      const wanted = { of: `${communityId}/${page}`, communityId, page };
      return get(context, actions.CONTENTS, wanted, urls.contents(communityId), { ...school(), page });
    },
  doFetchCommunityPostDetails: (communityId, postId, isAnew) => (context) => {
    const query = isAnew ? { forceRefresh: true } : {};
    return get(
      context,
      actions.POST,
      { of: postId, communityId },
      urls.post(communityId, postId),
      query,
      isAnew,
    );
  },
  doFetchCommunityProductsList: (communityId) => (context) =>
    get(
      context,
      actions.PRODUCTS,
      { of: communityId },
      urls.products(getCustomerConfig().SCHOOL_ID as number, communityId),
    ),
  doFetchCommunityMembersList:
    (communityId, page = 1) =>
    (context) => {
      const wanted = { of: `${communityId}/${page}`, communityId, page };
      return get(context, actions.MEMBERS, wanted, urls.members(communityId), { ...school(), page });
    },
  doFetchCommunityUrlToken:
    (communityId, role) =>
    async ({ httpApi, dispatch }) => {
      const url = role === userRole.STUDENT ? urls.learnerToken(communityId) : urls.staffToken(communityId);
      const answer = await httpApi
        .get<{ url_token?: string }>(url, { community_id: communityId })
        .catch(() => undefined);
      if (answer) dispatch({ type: actions.URL_TOKEN, communityId, data: answer.response.url_token });
    },
  doCreateCommunityPost: (communityId, postTypeId, draft) => (context) => {
    const body = { community_post: { post_type_id: postTypeId, ...given(draft) } };
    const request = () =>
      sendPost(context, communityId, draft, () => context.httpApi.post(urls.posts(communityId), body));
    return change(context, actions.CREATE_POST, request, { communityId });
  },
  doUpdateCommunityPost: (communityId, postId, draft) => (context) => {
    const url = urls.post(communityId, postId);
    const { content, ...changed } = draft;
    const known = { ...changed, ...(content !== undefined && { published_content: content }) };
    return send<{ post?: CommunityPostAnswer } | null>(context, {
      start: { type: actions.UPDATE_POST.REQUEST },
      request: () => context.httpApi.patch(url, { community_post: draft }),
      succeed: (answer) => ({
        type: actions.UPDATE_POST.SUCCESS,
        data: { ...known, ...answer?.post, id: postId },
      }),
      fail: (error) => ({ type: actions.UPDATE_POST.FAILURE, error }),
    });
  },
  doDeleteCommunityPost: (communityId, postId) => (context) =>
    change(
      context,
      actions.DELETE_POST,
      () => deleteOnce(postId, context.httpApi.delete(urls.post(communityId, postId))),
      { postId },
    ),
  doFetchNextCommunityPost:
    (communityId, postId, previous = false) =>
    (context) => {
      const query = previous ? { previous: true } : {};
      const request = () => context.httpApi.get(urls.nextPost(communityId, postId), query);
      return change(context, actions.ADJACENT_POST, request, { postId, previous });
    },
  doJoinCommunity: (communityId, memberId) => (context) => {
    const { store } = context;
    const member: CommunityMemberAnswer = {
      id: memberId,
      name: store.selectSharedUserName(),
      email: store.selectSharedUserEmail(),
      profile_photo_file_name: store.selectSharedUserProfilePhoto(),
    };
    const request = () => context.httpApi.post(urls.members(communityId), { member_id: memberId });
    return change(context, actions.JOIN, request, { communityId, member });
  },
  doRemoveUser: (communityId, memberId) => (context) =>
    change(
      context,
      actions.REMOVE_USER,
      () => deleteOnce(memberId, context.httpApi.delete(urls.member(communityId, memberId))),
      { memberId },
    ),
  doBanUser: (communityId, memberId, status) => (context) => {
    const step =
      status === communityMemberStatus.isBanned ? communityStates.BAN_USER : communityStates.UNBAN_USER;
    const request = () =>
      context.httpApi.patch(urls.member(communityId, memberId), { community_user: { status } });
    return change(context, actions.BAN_USER, request, { memberId, status, step });
  },
};
