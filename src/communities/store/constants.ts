/*
 * Builds the action types and the request addresses that the community store works with. Each
 * action stem passes through `three`, which yields the types for start, success and failure, and
 * all types share one prefix. The learner addresses grow from one base and differ in the API
 * version, and ids and slugs are percent-encoded before they enter a path.
 */
import { urls } from "@/core/constants";

export { communityStates } from "@/core/enums";

const type = <Suffix extends string>(suffix: Suffix) => `@communityBundle/${suffix}` as const;

/** Each request has three actions: started, succeeded and failed. */
const three = <Stem extends string>(stem: Stem) => ({
  REQUEST: type(`${stem}Request`),
  SUCCESS: type(`${stem}Success`),
  FAILURE: type(`${stem}Failure`),
});

export const communityActions = Object.freeze({
  LIST: three("CommunitiesFetch"),
  DETAILS: three("CommunityDetails"),
  CONTENTS: three("CommunityContentFetch"),
  POST: three("CommunityPostDetails"),
  PRODUCTS: three("CommunityProductsList"),
  MEMBERS: three("CommunityMembersFetch"),
  CREATE_POST: three("CommunityCreatePost"),
  UPDATE_POST: three("updatePost"),
  DELETE_POST: three("deletePost"),
  ADJACENT_POST: three("fetchAdjacentPost"),
  JOIN: three("CommunityJoin"),
  REMOVE_USER: three("removeUser"),
  BAN_USER: three("banUser"),
  URL_TOKEN: type("CommunityUrlTokenSuccess"),
});

type Id = number | string;

const base = `${urls.API_BASE_URL}/learner`;
/**
 * Uses version 4 unless told otherwise: `community(7, 5)` ends in `/v5/communities/7`,
 * `community(7)` in `/v4/communities/7`.
 */
const community = (id: Id, version = 4) => `${base}/v${version}/communities/${encodeURIComponent(id)}`;

export const communityUrls = Object.freeze({
  COMMUNITIES: `${base}/v4/communities`,
  details: (slug: string) => `${base}/v5/communities/community_detail/${encodeURIComponent(slug)}`,
  contents: (id: Id) => `${community(id, 5)}/community_contents`,
  // Differs from `contents` only in the version, which is 4 here and 5 there.
  posts: (id: Id) => `${community(id)}/community_contents`,
  post: (id: Id, post: Id) => `${community(id)}/community_contents/${encodeURIComponent(post)}`,
  nextPost: (id: Id, post: Id) =>
    `${community(id)}/community_contents/${encodeURIComponent(post)}/fetch_consecutive_post`,
  members: (id: Id) => `${community(id)}/community_users`,
  member: (id: Id, member: Id) => `${community(id)}/community_users/${encodeURIComponent(member)}`,
  products: (school: Id, id: Id) =>
    `${base}/v3/associated_products?school_id=${school}&entity_id=${encodeURIComponent(id)}&entity_type=community`,
  learnerToken: (id: Id) => `${community(id)}/community_contents/url_token`,
  staffToken: (id: Id) =>
    `${urls.API_BASE_URL}/admin/v4/communities/${encodeURIComponent(id)}/community_contents/url_token`,
});
