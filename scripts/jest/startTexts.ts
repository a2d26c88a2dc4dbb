// Tests open pages, and parts of pages, without the app around them, which loads their texts.
export { builtInTexts } from "../../src/i18n/allTexts";
