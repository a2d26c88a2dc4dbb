import { collectionVariants } from "@/ui-mobile/collections";
import type { ScreenContentEntry, SectionEntry } from "./models";

/**
 * For each list of product ids: the `entity` by which the school's template refers to the list, and the name of the
 * prop that contains the ids.
 */
export const idLists = [
  ["unEnrolledCourse", "unEnrolledCourseIds"],
  ["unEnrolledTest", "unEnrolledMockTestIds"],
  ["unEnrolledTestSeries", "unEnrolledTestSeriesIds"],
  ["unEnrolledBundle", "unEnrolledBundleIds"],
  ["unEnrolledBatch", "unEnrolledBatchIds"],
  ["unEnrolledTelegram", "unEnrolledTelegramIds"],
  ["enrolledCourse", "enrolledCourseIds"],
  ["enrolledTest", "enrolledMockTestIds"],
  ["enrolledTestSeries", "enrolledTestSeriesIds"],
  ["enrolledBundle", "enrolledBundleIds"],
  ["enrolledBatch", "enrolledBatchIds"],
  ["enrolledTelegram", "enrolledTelegramIds"],
  ["course", "courseIds"],
  ["test", "mocktestIds"],
  ["testSeries", "testSeriesIds"],
  ["bundle", "bundleIds"],
  ["batch", "batchIds"],
  ["telegram", "telegramIds"],
] as const;

type Ids = readonly number[];
export type ProductIdLists = { [Name in (typeof idLists)[number][1]]?: Ids };

/** Product ids by the `entity` in the school's template, such as "enrolledCourse". */
export type ProductRenderData = Readonly<Record<string, Ids | undefined>>;

const kinds = 6;

/**
 * Returns the lists of product ids by `entity`. The arguments must have the same order as `idLists`. The
 * keys `unEnrolledProducts`, `enrolledProducts` and `products` each contain the ids of all kinds of products.
 */
export function constructRenderData(...lists: (Ids | undefined)[]): ProductRenderData {
  const given = idLists.map((_, place) => lists[place] ?? []);
  const joined = (group: number) => given.slice(group * kinds, (group + 1) * kinds).flat();
  return {
    ...Object.fromEntries(idLists.map(([entity], place) => [entity, given[place]])),
    unEnrolledProducts: joined(0),
    enrolledProducts: joined(1),
    products: joined(2),
  };
}

export function getCourseDataToRender<Product extends object>(
  id = 0,
  courses?: Readonly<Record<number, Product | undefined>>,
): (Product & { id: number }) | null {
  const product = courses?.[id];
  return product ? { ...product, id } : null;
}

export const getIsSectionList = (organism?: string): boolean =>
  organism === collectionVariants.SECTION_LIST || organism === collectionVariants.SECTION_SCANNABLE_LIST;

const toSection = ({ entity, entityConfig, customEntityVariant }: SectionEntry, data: Ids) => ({
  title: entityConfig?.header,
  data,
  config: {
    ...entityConfig,
    entity,
    showHeaderAndFooter: Boolean(entityConfig?.header),
    customEntityVariant,
  },
});
export type ProductSection = ReturnType<typeof toSection>;

export const getCourseRenderSectionsData = (
  config: ScreenContentEntry["sectionListConfig"],
  renderData: ProductRenderData,
  entityFilter?: string,
): ProductSection[] =>
  (config?.entityOrder ?? [])
    .filter(({ entity }) => !entityFilter || entity === entityFilter)
    .map((entry) => toSection(entry, renderData[entry.entity] ?? []))
    .filter(({ data }) => data.length);
