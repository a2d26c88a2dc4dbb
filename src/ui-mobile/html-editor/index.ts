export { useHtmlEditor } from "./useHtmlEditor";
