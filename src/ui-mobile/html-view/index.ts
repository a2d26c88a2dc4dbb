export { MathJaxComponent } from "./MathJaxComponent";
export type { DownloadAttachments, PageCallbacks, PageServices } from "./models";
export { openWebLink } from "./openWebLink";
export { pictureStyle, typeface, writtenStyle } from "./page/baseStyle";
export { escapeHtml, scriptValue } from "./page/escape";
export { readableScript } from "./page/pageScript";
export { safeHtml } from "./page/safeHtml";
export { isOwnPage } from "./WebPageFrame";
