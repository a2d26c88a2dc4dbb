export { Collections } from "./Collections";
export type { ListSection } from "./flattenSections";
export { ListCollections } from "./ListCollections";
export { collectionVariants, type ListCollectionsProps } from "./listModels";
export type { CollectionsProps } from "./models";
export type { CollectionSection } from "./toSections";
