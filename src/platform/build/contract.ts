import type groups from "./values.json";

type Groups = typeof groups;
type NamesOf<Group> = Group extends unknown ? keyof Group : never;

/** Names of the values in `values.json`. */
export type BuildValueName = NamesOf<Groups[keyof Groups]>;
export type ServiceValueName = keyof Groups["services"] | keyof Groups["tests"];
/** Values fixed when the app was built for its school. */
export type BuildValues = { readonly [K in BuildValueName]?: string };

/** Loads the copy of the school's configuration that is included in the build. */
export type LoadSchoolRecord = () => Promise<unknown>;
