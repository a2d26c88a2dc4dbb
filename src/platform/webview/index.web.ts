export type { PageMessage, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { readPageAsset } from "./pageAssets.web";
export { WebFrame } from "./WebFrame.web";

/** Where the files lie that pages made of a text load beside themselves. */
export const pageAssetsUrl = `${globalThis.location?.origin}/`;
