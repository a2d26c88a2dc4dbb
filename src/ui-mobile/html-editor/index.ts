export { type HtmlEditorProps, useHtmlEditor } from "./useHtmlEditor";
