import type { School } from "../school";

/** A named state of the school. It is laid over the present one, so scenes can be combined. */
export interface Scene {
  name: string;
  shows: string;
  set: (school: School, now: number) => void;
}
