export type * from "./models";
