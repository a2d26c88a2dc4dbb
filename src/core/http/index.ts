export { askAhead } from "./ahead";
export {
  type ApiCacheEntry,
  deleteApiCachedData,
  deleteSupportingApiCachedData,
  getApiCacheKey,
  getCachedDataFromPersist,
  getWriteOrDeleteApiConfigData,
  keepAnswersOf,
  setCachedDataToPersist,
} from "./cache";
export { API_CACHE_VERSION, API_TO_CACHE, OnRequestApiCachedRecordNeedToBeDeleted } from "./cacheTables";
export { HttpFailure, type HttpReply, type HttpRequest, type ResponseType, sendRequest } from "./client";
export { setPersistDataToDirty } from "./dirty";
export { executeHttpRequest } from "./executeHttpRequest";
export { executeCall, waitForRoom } from "./executor";
export { isDenied, isOutage } from "./failures";
export { isOwnHost, isUnder } from "./hosts";
export type { HttpApi } from "./httpApi";
export { httpBundle } from "./httpBundle";
export { isRequestPresentInQueue, whenQuiet } from "./inFlight";
export { matchURI } from "./matchURI";
export type { ApiError, ApiResult } from "./models";
export { requestWith } from "./requestWith";
export { type S3Service, s3Bundle, s3service } from "./s3Bundle";
export { onUnauthorized } from "./unauthorized";
