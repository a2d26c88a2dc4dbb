import { CourseType } from "@/core/enums";
import type { CategoryProductLists, CoursesIds, ProductTagLists } from "../models/products";

interface KindLists {
  ids: keyof CoursesIds;
  tags: keyof ProductTagLists;
  /** The key of this kind in the products of a category. */
  category: keyof CategoryProductLists;
  /** The key of this kind in `product_order`, which the server sends for each category. */
  order: string;
}

const row = (
  ids: keyof CoursesIds,
  tags: keyof ProductTagLists,
  category: keyof CategoryProductLists,
  order: string = category,
): KindLists => ({ ids, tags, category, order });

/** The names of the lists for each kind of product. Lists of all products contain the kinds in this order. */
export const kindLists: Partial<Record<number, KindLists>> = {
  [CourseType.COURSE]: row("courseIds", "courseTags", "courses"),
  [CourseType.TEST]: row("mockTestIds", "mockTestTags", "mocktests"),
  [CourseType.TEST_SERIES]: row("testSeriesIds", "testSeriesTags", "testSeries", "test_series"),
  [CourseType.BUNDLE]: row("bundleIds", "bundleTags", "bundles"),
  [CourseType.TELEGRAM]: row("telegramIds", "telegramTags", "telegrams"),
  [CourseType.EBOOK]: row("ebookIds", "ebookTags", "ebooks"),
  [CourseType.PODCAST]: row("podcastIds", "podcastTags", "podcasts"),
  [CourseType.WEBINAR]: row("webinarIds", "webinarTags", "webinars"),
  [CourseType.DIGITAL_PRODUCT]: row(
    "digitalProductIds",
    "digitalProductTags",
    "digitalProducts",
    "digital_products",
  ),
  [CourseType.BATCH]: row("batchIds", "batchTags", "batches"),
};

const all = Object.values(kindLists) as KindLists[];

const listsOf = <Name extends string, Item>(names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, [] as Item[]])) as Record<Name, Item[]>;

export const noIds = (): CoursesIds => listsOf(all.map(({ ids }) => ids));
export const noTags = (): ProductTagLists => listsOf(all.map(({ tags }) => tags));
export const noCategoryProducts = (): CategoryProductLists => listsOf(all.map(({ category }) => category));

const subscriptions: (number | null | undefined)[] = [
  CourseType.SUBSCRIPTION_BUNDLE,
  CourseType.SUBSCRIPTION_TIER_BUNDLE,
];
export const isSubscription = (kind: number | null | undefined) => subscriptions.includes(kind);
