import type groups from "./values.json";

type Groups = typeof groups;
type NamesOf<Group> = Group extends unknown ? keyof Group : never;

/** What `values.json` describes. All values are texts; readers convert them. */
export type BuildValueName = NamesOf<Groups[keyof Groups]>;
/** Addresses of the platform's services, and what stands in for others in tests. */
export type ServiceValueName = keyof Groups["services"] | keyof Groups["tests"];
/** Values fixed when the app was built for its school. */
export type BuildValues = { readonly [K in BuildValueName]?: string };

/** The school's configuration that came with the build, as the platform sent it then. */
export type LoadSchoolRecord = () => Promise<unknown>;
