export type * from "./models";
export { communityActions } from "./store/constants";
