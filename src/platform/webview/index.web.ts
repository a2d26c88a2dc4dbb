export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets.web";
export { WebFrame } from "./WebFrame.web";

/** URL of the folder with the files that pages made from HTML text can load. */
export const pageAssetsUrl = `${globalThis.location?.origin}/`;
