export { Collections } from "./Collections";
export type { ListSection, SectionConfig } from "./flattenSections";
export { ListCollections } from "./ListCollections";
export {
  type CollectionVariant,
  collectionVariants,
  type ItemInfo,
  type ListCollectionsProps,
  type SectionInfo,
} from "./listModels";
export type { CollectionsProps } from "./models";
export type { CollectionSection } from "./toSections";
