export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets";
export { WebFrame } from "./WebFrame";

/** URL of the folder with the files that pages made from HTML text can load. */
export const pageAssetsUrl = "file:///android_asset/";
