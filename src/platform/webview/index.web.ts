export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets.web";
export { WebFrame } from "./WebFrame.web";

/** Base URL for pages made from HTML text, so that they can load the app's own files, such as fonts. */
export const pageAssetsUrl = `${globalThis.location?.origin}/`;
