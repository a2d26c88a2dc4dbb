export { MathJaxComponent } from "./MathJaxComponent";
export type {
  DownloadAttachments,
  DownloadTexts,
  MathJaxComponentProps,
  PageCallbacks,
  PageServices,
} from "./models";
export { openWebLink } from "./openWebLink";
export { typeface, writtenStyle } from "./page/baseStyle";
export { buildPage, type PageInputs } from "./page/buildPage";
export { escapeHtml, scriptValue } from "./page/escape";
export { safeHtml } from "./page/safeHtml";
export { isOwnPage } from "./WebPageFrame";
