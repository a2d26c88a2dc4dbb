import { twoWay, type ValueOf } from "./table";

export const UserLikesContentTypes = twoWay({
  NEWSFEED: 1,
  COMMUNITIES: 2,
});
export type UserLikesContentTypes = Extract<ValueOf<typeof UserLikesContentTypes>, number>;

export const UserLikesFetchTypes = twoWay({
  RELOAD: 0,
  INFINITE: 1,
});
export type UserLikesFetchTypes = Extract<ValueOf<typeof UserLikesFetchTypes>, number>;
