import { CourseType } from "@/core/enums";
import { t } from "@/i18n";
import type { CoursesIds, ProductTagLists } from "../models/products";

/**
 * Stands for products that the learner bought under an earlier pricing model of the school. It is used where a
 * `CourseType` is expected.
 */
export const OLD_PURCHASES = 101;

/**
 * For each kind of product: the keys of its ids and tags, and its title. The tags of all kinds are joined in this
 * order.
 */
const kinds = [
  { kind: CourseType.COURSE, ids: "courseIds", tags: "courseTags", title: "course_plural" },
  { kind: CourseType.TEST, ids: "mockTestIds", tags: "mockTestTags", title: "mockTest_plural" },
  { kind: CourseType.BUNDLE, ids: "bundleIds", tags: "bundleTags", title: "bundle_plural" },
  { kind: CourseType.TEST_SERIES, ids: "testSeriesIds", tags: "testSeriesTags", title: "testSeries" },
  { kind: CourseType.TELEGRAM, ids: "telegramIds", tags: "telegramTags", title: "telegram_plural" },
  { kind: CourseType.EBOOK, ids: "ebookIds", tags: "ebookTags", title: "ebook_plural" },
  { kind: CourseType.PODCAST, ids: "podcastIds", tags: "podcastTags", title: "podcast_plural" },
  { kind: CourseType.WEBINAR, ids: "webinarIds", tags: "webinarTags", title: "webinar_plural" },
  {
    kind: CourseType.DIGITAL_PRODUCT,
    ids: "digitalProductIds",
    tags: "digitalProductTags",
    title: "digitalProduct_plural",
  },
  { kind: CourseType.BATCH, ids: "batchIds", tags: "batchTags", title: "batch_plural" },
] as const;

type Kind = number | null | undefined;
const rowOf = (kind: Kind) => kinds.find((row) => row.kind === kind);

export function getTitle(kind: Kind): string {
  const row = rowOf(kind);
  return t(`common:${row?.title ?? "all"}`);
}

/** The tags of one kind, or of all kinds. In the latter case, a tag that several kinds use occurs several times. */
export function getProductTags(tags: Partial<ProductTagLists> | null | undefined, kind?: Kind): string[] {
  const row = rowOf(kind);
  return (row ? [row] : kinds).flatMap((each) => tags?.[each.tags] ?? []);
}

export function getProductTypeIds<Other>(
  kind: Kind,
  ids: CoursesIds,
  fallback: Other,
): readonly number[] | Other {
  const row = rowOf(kind);
  return row ? ids[row.ids] : fallback;
}

interface RenderedCourses {
  unEnrolledCourses: CoursesIds;
  enrolledCourses: CoursesIds;
}

/**
 * The ids of products of one kind. Products that the learner doesn't have come first. For batches and unknown
 * kinds, the ids of courses are returned.
 */
export function getRenderDataIds({ unEnrolledCourses, enrolledCourses }: RenderedCourses, kind: Kind) {
  const name = kind === CourseType.BATCH ? "courseIds" : (rowOf(kind)?.ids ?? "courseIds");
  return [...unEnrolledCourses[name], ...enrolledCourses[name]];
}
