export { downloaderBundle } from "./bundles/downloaderBundle";
export type * from "./models";
