/*
 * Turns one configured list and its resolved records into the props of `Collections`, which
 * receives the layout name as `variant`. Title, count and "View All" handler are bundled twice:
 * `ends` for the whole list and `endsOf` for a single section. Taps, expiry checks and progress
 * functions come from `source`, so nothing is kept here between renders.
 */
import { type CollectionSection, Collections } from "@/ui-mobile/collections";
import { moderateScale } from "@/ui-mobile/sizes";
import { AllProductCards } from "./AllProductCards";
import type { OrganismEntry, OrganismSource } from "./ProductsList";
import { EntryFooter, EntryHeader, SectionHeader } from "./ViewAll";

type Section = CollectionSection<OrganismEntry["records"][number]>;

/**
 * The element type includes undefined so that `includes` also accepts a missing `organism`, which
 * then counts as no strip.
 */
const strips: readonly (string | undefined)[] = ["hCollection", "sectionHCollection"];

/** Renders one of the product lists that the school has configured for a screen. `organism` is the list's layout. */
export function OrganismRow({ entry, records, source }: OrganismEntry & { source: OrganismSource }) {
  const { entity, organism, sectionKey, config = {} } = entry;
  const { categoryFilterId } = config;
  const isStrip = strips.includes(organism);
  // Only strips scale their width: "200" becomes `moderateScale(200)` there, but stays "200" in a
  // grid. A missing or zero width is passed on unchanged.
  const width = isStrip && config.width ? moderateScale(Number(config.width)) : config.width;

  const viewAll = () => {
    // An id of 0 counts as no category, so the list then opens by its entity.
    if (!categoryFilterId) return source.onViewAll?.(entity, config.header);
    const category = source.categoryData?.categoryList?.[categoryFilterId];
    return source.goToCategoriesViewAll?.({
      categoryId: categoryFilterId,
      categoryCustomName: category?.categoryCustomName,
      shouldShowSubscriptionScreens: true,
    });
  };
  const ends = { config, count: records.length, onViewAll: viewAll };
  const endsOf = (section: Section) => {
    const value = sectionKey && section[sectionKey];
    const onViewAll = () => source.onViewAll?.(entity, config.header, sectionKey, value);
    // Counts the inner array, because `data` wraps a section's records; it must have a first
    // element. A section value of 0 gives the title "0", while null or undefined gives an empty
    // one.
    return { config, count: section.data[0].length, onViewAll, title: String(value ?? "") };
  };
  return (
    <Collections
      variant={organism}
      data={records}
      noOfCardsToShow={config.numberOfCards}
      numColumns={config.numColumns}
      sectionKey={sectionKey}
      sectionFilterKey={source.sectionFilterKey}
      sectionFilterValue={source.sectionFilterValue}
      ListHeaderComponent={<EntryHeader {...ends} />}
      ListFooterComponent={<EntryFooter {...ends} />}
      renderSectionHeader={({ section }) => (sectionKey ? <SectionHeader {...endsOf(section)} /> : null)}
      renderSectionFooter={({ section }) => <EntryFooter {...endsOf(section)} />}
      renderItem={({ item, index }) => (
        <AllProductCards
          index={index}
          courseDetails={item}
          entity={entity}
          width={width}
          cardContainerStyle={config.cardContainerStyle}
          isCourseExpired={source.isCourseExpired?.(item.courseEpiryTime) ?? false}
          onCoursePress={source.onCoursePress}
          calculateCourseCompletion={source.calculateCourseCompletion}
          findTestStatus={source.findTestStatus}
        />
      )}
    />
  );
}
