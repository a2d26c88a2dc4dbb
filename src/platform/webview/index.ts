export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets";
export { WebFrame } from "./WebFrame";

/** Where the files lie that pages made of a text load beside themselves. */
export const pageAssetsUrl = "file:///android_asset/";
