export type { PageMessage, PageState, WebFrameHandle, WebFrameProps, WebSource } from "./contract";
export { WebFrame } from "./WebFrame";
