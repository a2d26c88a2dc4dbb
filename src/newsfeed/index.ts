export { FeedsBundle } from "./bundles/feedsBundle";
export { hallOfFameBundle } from "./bundles/hallOfFameBundle";
export { newsfeedData } from "./bundles/newsfeedBundle";
export { tagData } from "./bundles/tagBundle";
export type * from "./models";
