export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets";
export { WebFrame } from "./WebFrame";

/** Base URL for pages made from HTML text, so that they can load the app's own files, such as fonts. */
export const pageAssetsUrl = "file:///android_asset/";
