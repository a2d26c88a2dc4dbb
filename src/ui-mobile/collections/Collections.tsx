/*
 * Finds the layout for a variant name and renders it through the template registry. The items are
 * also grouped into `sections` for the sectioned variants; the other variants get an empty array
 * there. Registration happens when the module loads, so it comes before the first render that
 * looks up a layout.
 */
import { useMemo } from "react";
import { Registered } from "@/ui-mobile/templates";
import type { CollectionsProps } from "./models";
import { GridList, HorizontalCollection, List } from "./plainLayouts";
import { registerLayouts } from "./registerLayouts";
import { SectionGridList, SectionHorizontalCollection, SectionList } from "./sectionLayouts";
import { toSections } from "./toSections";

export const componentId = "@ui-mobile/organisms/collections";

/**
 * `list` must stay first, because `registerLayouts` falls back to the first name for an unknown or
 * absent variant.
 */
const layouts = {
  list: List,
  sectionList: SectionList,
  hCollection: HorizontalCollection,
  sectionHCollection: SectionHorizontalCollection,
  gridList: GridList,
  sectionGridList: SectionGridList,
};
const sectioned: readonly (string | undefined)[] = ["sectionList", "sectionHCollection", "sectionGridList"];
const choose = registerLayouts(componentId, layouts);

const keyOfPlace = (_: unknown, index: number) => String(index);

/** Renders items as cards, in the layout that the school's template selects. */
export function Collections<Item>(props: CollectionsProps<Item>) {
  const { variant, data, keyExtractor = keyOfPlace } = props;
  const { sectionKey, sectionFilterKey, sectionFilterValue } = props;
  const sections = useMemo(
    () =>
      sectioned.includes(variant)
        ? toSections(data ?? [], { sectionKey, sectionFilterKey, sectionFilterValue })
        : [],
    [variant, data, sectionKey, sectionFilterKey, sectionFilterValue],
  );
  return <Registered entry={choose(variant)} props={{ ...props, sections, keyExtractor }} />;
}
