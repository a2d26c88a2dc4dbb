export { HtmlEditor, type HtmlEditorHandle, type HtmlEditorProps } from "./HtmlEditor";
