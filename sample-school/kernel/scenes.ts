import type { School } from "../school";

/** A named state of the school. Scenes change the current state, so they can be combined. */
export interface Scene {
  name: string;
  shows: string;
  set: (school: School, now: number) => void;
}
