export * from "./addresses";
export * from "./affiliates";
export * from "./analyticsNames";
export * from "./apiErrorCodes";
export * from "./appState";
export * from "./appStateActions";
export * from "./cacheVersions";
export * from "./commerce";
export * from "./currencies";
export * from "./device";
export {
  getDeviceUniqueId,
  isAndroidVersionIsLowerThanExpectedVersion,
} from "./deviceIdentity";
export * from "./deviceTables";
export * from "./downloads";
export * from "./fullScreen";
export * from "./likes";
export * from "./live";
export * from "./navigationTables";
export * from "./navigatorScreens";
export * from "./notifications";
export * from "./presentation";
export * from "./requestStates";
export * from "./roomNames";
export * from "./settings";
export * from "./uploads";
export type { ValueOf } from "./valueOf";
