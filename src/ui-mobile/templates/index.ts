export { connectToStore } from "./connectToStore";
export {
  CHANGE_STATE,
  createPlainStore,
  type PlainStore,
  PlainStoreProvider,
  usePlainState,
} from "./plainStore";
export { type Conditions, Registered, type Registration, Registry } from "./registry";
export { templateRows } from "./rows";
export { templateSelector } from "./templateSelector";
