import { Registered } from "@/ui-mobile/templates";
import { collectionVariants, type ListCollectionsProps } from "./listModels";
import { HorizontalList, OptimizedSectionList, RecyclingCollection } from "./recyclingLayouts";
import { registerLayouts } from "./registerLayouts";

export const componentId = "@ui-mobile/organisms/collectionList";

/** The two scannable layouts have no view of their own: they are drawn as the first. */
const choose = registerLayouts(componentId, {
  [collectionVariants.LIST]: RecyclingCollection,
  [collectionVariants.SECTION_LIST]: OptimizedSectionList,
  [collectionVariants.HORIZONTAL_LIST]: HorizontalList,
});

/** Rows or sections in a recycled list, in the layout that the school's template names. */
export const ListCollections = <Item,>(props: ListCollectionsProps<Item>) => (
  <Registered entry={choose(props.variant)} props={props} />
);
