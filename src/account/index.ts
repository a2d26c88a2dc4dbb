export type * from "./models";
export { isReferralCodeRequired } from "./rewards";
