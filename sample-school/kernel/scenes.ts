import type { School } from "../school";

/**
 * A named change to the sample school's data, such as "user-names": learners sign in with a user name. Scenes
 * can be combined.
 */
export interface Scene {
  name: string;
  shows: string;
  set: (school: School, now: number) => void;
}
