export { UserLikesAdapter, type UserLikesProps } from "./likes/UserLikesAdapter";
export type * from "./models";
export { PostRow } from "./parts/PostRow";
export { ArticleDetail } from "./post-details/ArticleDetail";
