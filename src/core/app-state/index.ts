export { googleAppStorePrefix } from "@/core/constants";
export { appConfigBundle } from "./appConfigBundle";
export {
  type AppConfigInitialData,
  type SetAppVersionConfigData,
  setAppConfigDataOnSuccess,
} from "./appVersions";
export type { Failed, RequestFailure } from "./attempt";
export { deleteOnce } from "./deleteOnce";
export { lookUp, wordsOf } from "./lookUp";
export type { RatingDetails, UserRatingDetails } from "./rating";
export { ratingBundle } from "./ratingBundle";
export { postponeRefetch } from "./refetchSchoolConfig";
export { failWith, type Operation, retryOf, run, send } from "./run";
export { isRefused, QUICK_LOOK, sendDraft, sendOnce } from "./sendOnce";
export type { SessionDataInitialData, UserDetails } from "./session";
export { sessionBundle } from "./sessionBundle";
export { constructCurrentSessionData, type SessionDetails } from "./sessionDetails";
export { type SharedUserInfo, sharedInfoBundle } from "./sharedInfoBundle";
export { together } from "./together";
export type { UserActivityData } from "./userActivity";
export { userActivityData } from "./userActivityBundle";
export type { UserAndSchoolInitialData } from "./userAndSchool";
export { userAndSchoolBundle } from "./userAndSchoolBundle";
