export { connectToStore, type PropsTest } from "./connectToStore";
export {
  CHANGE_STATE,
  createPlainStore,
  type PlainStore,
  PlainStoreProvider,
  usePlainState,
  usePlainStore,
} from "./plainStore";
export { type Conditions, Registered, type Registration, Registry } from "./registry";
export { type TemplateName, type TemplateRow, templateRows } from "./rows";
export { templateSelector } from "./templateSelector";
