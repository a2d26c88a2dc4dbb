export { isValid, unwrap, wrap } from "./envelope";
export { type Persist, persist } from "./persist";
export { keysWithPrefix, readValues } from "./reading";
export { storage } from "./store";
export { writeValue } from "./writing";
