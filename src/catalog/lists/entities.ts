import type { CoursesIds, ProductsData } from "../models/products";

const lists: Record<string, keyof CoursesIds> = {
  Course: "courseIds",
  Test: "mockTestIds",
  TestSeries: "testSeriesIds",
  Bundle: "bundleIds",
  Batch: "batchIds",
  Telegram: "telegramIds",
  Ebook: "ebookIds",
  Podcast: "podcastIds",
  Webinar: "webinarIds",
  DigitalProduct: "digitalProductIds",
};

/** The products that a section of the school's screens names, such as "enrolledCourse". Those without a record don't show. */
export function productsOf(entity: string, { courses, enrolledCourses, unEnrolledCourses }: ProductsData) {
  const [, isOffered, kind] = /^(un)?[eE]nrolled(\w+)$/.exec(entity) ?? [];
  const list = lists[kind ?? ""];
  const ids = list ? (isOffered ? unEnrolledCourses : enrolledCourses)[list] : [];
  return ids.filter((id) => courses[id]);
}
