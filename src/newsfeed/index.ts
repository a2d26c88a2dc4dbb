export { FEEDS_ACTIONS as feedsActions } from "./feeds/constants";
export { LikedList } from "./likes/LikedList";
export { UserLikesAdapter } from "./likes/UserLikesAdapter";
export type * from "./models";
export { NewsfeedStates, newsfeedActions } from "./newsfeed-data/constants";
export { PostRow } from "./parts/PostRow";
export { ArticleDetail } from "./post-details/ArticleDetail";
