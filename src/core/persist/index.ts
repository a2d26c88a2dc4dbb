export {
  deleteApiCachedData,
  deleteSupportingApiCachedData,
  getApiCacheKey,
  getCachedDataFromPersist,
  getWriteOrDeleteApiConfigData,
  matchURI,
  setCachedDataToPersist,
} from "@/core/http";
export { getNetworkState, listenNetworkEvents } from "@/core/network";
export { persist } from "@/core/storage";
export { persistBundle } from "./persistBundle";
