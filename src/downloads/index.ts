export { downloaderBundle } from "./bundles/downloaderBundle";
