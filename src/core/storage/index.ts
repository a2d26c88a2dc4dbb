export { isValid, unwrap, wrap } from "./envelope";
export { moveValues } from "./moving";
export { type Persist, persist } from "./persist";
export { keysWithPrefix, readValue, readValues } from "./reading";
export { noteAt, noteWithDraft, type SentNote, type UnconfirmedEntry } from "./sentNote";
export { storage } from "./store";
export { writeValue } from "./writing";
