/*
 * Gathers the functions and types for texts in one place; `t` works detached because it doesn't
 * use `this`.
 */
import { I18n } from "./translate";

export { type BuiltKey, builtKey, type FilledKey, type Namespace, type TextKey } from "./keys";
export type { TextValues } from "./lookup";
export { initializeI18n, loadPageTexts } from "./texts";
export type { Translate } from "./translate";
export { useTranslation } from "./useTranslation";
export { I18n };
export const { t } = I18n;
