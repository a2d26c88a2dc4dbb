/*
 * Describes products for lists and follows bundles in both directions, from a bundle to its
 * members and from a product to the bundles around it. `membersOf` passes what it finds to
 * `summaryOf`, which reads the syllabus to count lessons.
 */
import type { Product } from "../catalog/data";
import { isBundle, productKind } from "../catalog/kinds";
import { quizzes } from "../exams/quizzes";
import type { School } from "../school";
import type { LessonRecord } from "./slides";
import { syllabusOf } from "./syllabus";

const published = 2;

const tags: Record<number, string> = { 1003: "Biology", 1008: "Biology", 1010: "Biology", 1014: "1 hour" };

function sizeOf({ id, course_type, members }: Product, lessons: LessonRecord[]) {
  // A test product counts questions, and its quiz has an id higher by 4000: product 2302 would
  // look up quiz 6302. Without a match the size is 0.
  if (course_type === productKind.test) return quizzes.find((quiz) => quiz.id === id + 4000)?.questions ?? 0;
  return isBundle(course_type) ? members.length : lessons.length;
}

/** A product as it appears in lists and bundles. */
export function summaryOf(product: Product) {
  // Filtered first, so hidden lessons count neither as lessons nor as trials.
  const lessons = syllabusOf(product).lessons.filter((lesson) => !lesson.hide_lesson);
  return {
    id: product.id,
    course_type: product.course_type,
    is_free: product.price === 0,
    signup_type: product.isPrivate ? 2 : 1,
    new_course_access_type: 3,
    status: published,
    seo_title: product.seo_title,
    title: product.title,
    tag: tags[product.id] ?? null,
    short_description: product.short_description,
    rating: product.id === 1013 ? 0 : 4.5,
    trial_lessons_count: lessons.filter((lesson) => lesson.is_trial).length,
    lesson_count: sizeOf(product, lessons),
    start_time: null,
    end_time: null,
    image_url: product.image_url,
  };
}

/**
 * Keeps the bundle's order and skips ids that the catalog lacks.
 */
export const membersOf = ({ catalog }: School, { members }: Product) =>
  members.flatMap((id) => catalog.products.find((product) => product.id === id) ?? []).map(summaryOf);

export const bundlesAround = ({ catalog }: School, { id }: Product) =>
  catalog.products
    .filter(({ members }) => members.includes(id))
    .map((bundle) => ({ id: bundle.id, title: bundle.title, seo_title: bundle.seo_title }));
