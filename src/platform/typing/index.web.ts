/*
 * Finds the focused text field through the document's active element. Scrolling to `nearest`
 * doesn't move a field that is already fully visible.
 */
import type { Typing } from "./contract";

const getField = () => document.activeElement?.closest("input, textarea");

export const isTyping: Typing["isTyping"] = () => Boolean(getField());

export const showField: Typing["showField"] = () => getField()?.scrollIntoView({ block: "nearest" });
