import { type Lookup, twoWay, type ValueOf } from "./table";

/** The operation on communities that the store's `communityBundle` started last. */
export const communityStates = twoWay({
  INITIAL: 0,
  FETCH_COMMUNITIES: 1,
  FETCH_COMMUNITY_DETAILS: 2,
  FETCH_COMMUNITY_CONTENT: 3,
  FETCH_COMMUNITY_POST: 4,
  CREATE_COMMUNITY_POST: 5,
  FETCH_MEMBERS: 6,
  JOIN_COMMUNITY: 7,
  REMOVE_USER: 8,
  BAN_USER: 9,
  UNBAN_USER: 10,
  UPDATE_POST: 11,
  DELETE_POST: 12,
  FETCH_ADJACENT_POST: 13,
  UPDATE_LIKES: 14,
  FETCH_COMMUNITY_PRODUCT_LIST: 15,
});

export const communityMemberStatus = Object.freeze({
  isPermitted: "is_permitted",
  isBanned: "is_banned",
} as const);
export type CommunityMemberStatus = ValueOf<typeof communityMemberStatus>;

export const communityMemberStatusCode = twoWay({
  isPermitted: 0,
  isBanned: 1,
});

export const communityTypes = Object.freeze({
  PUBLIC: "public_type",
  PRIVATE: "private_type",
} as const);
export type CommunityTypes = ValueOf<typeof communityTypes>;

export const communityJoinModes = Object.freeze({
  ON_SIGN_UP: "join_on_signup",
  ON_PRODUCT_PURCHASE: "join_on_enrollment",
  ON_INVITE: "join_through_invite",
} as const);
export type CommunityJoinModes = ValueOf<typeof communityJoinModes>;

export const communityPostTypes = twoWay({
  ARTICLE: 71,
  POLL: 72,
  TEXT: 73,
  MARKDOWN: 146,
});

export const communityPostTypeNames = Object.freeze({
  ARTICLE: "article",
  POLL: "poll",
  TEXT: "text",
  MARKDOWN: "markdown",
} as const);

export const communityPostTypeNamesMap: Lookup<number, string> = Object.freeze({
  [communityPostTypes.ARTICLE]: communityPostTypeNames.ARTICLE,
  [communityPostTypes.POLL]: communityPostTypeNames.POLL,
  [communityPostTypes.TEXT]: communityPostTypeNames.TEXT,
  [communityPostTypes.MARKDOWN]: communityPostTypeNames.MARKDOWN,
});
