import { Registered } from "@/ui-mobile/templates";
import { collectionVariants, type ListCollectionsProps } from "./listModels";
import { HorizontalList, OptimizedSectionList, RecyclingCollection } from "./recyclingLayouts";
import { registerLayouts } from "./registerLayouts";

export const componentId = "@ui-mobile/organisms/collectionList";

/** Returns the layout for a variant. For an unknown variant, it returns the first layout. */
const choose = registerLayouts(componentId, {
  [collectionVariants.LIST]: RecyclingCollection,
  [collectionVariants.SECTION_LIST]: OptimizedSectionList,
  [collectionVariants.HORIZONTAL_LIST]: HorizontalList,
});

/** Renders rows or sections in a recycled list, in the layout that the school's template selects. */
export const ListCollections = <Item,>(props: ListCollectionsProps<Item>) => (
  <Registered entry={choose(props.variant)} props={props} />
);
