export { communityBundle } from "./bundles/communityBundle";
export { userLikesData } from "./bundles/userLikesBundle";
export type * from "./models";
