import type { Product } from "../catalog/data";
import type { School } from "../school";
import { syllabusOf } from "./syllabus";

const published = 2;

/** What a bundle tells of a product that lies in it. */
function memberAnswer(product: Product) {
  const { lessons } = syllabusOf(product);
  return {
    id: product.id,
    course_type: product.course_type,
    is_free: product.price === 0,
    signup_type: product.isPrivate ? 2 : 1,
    new_course_access_type: 3,
    status: published,
    seo_title: product.seo_title,
    title: product.title,
    tag: null,
    short_description: product.short_description,
    rating: 4.5,
    trial_lessons_count: lessons.filter((lesson) => lesson.is_trial && !lesson.hide_lesson).length,
    lesson_count: lessons.filter((lesson) => !lesson.hide_lesson).length,
    start_time: null,
    end_time: null,
    image_url: product.image_url,
  };
}

export const membersOf = ({ catalog }: School, { members }: Product) =>
  members.flatMap((id) => catalog.products.find((product) => product.id === id) ?? []).map(memberAnswer);

/** The bundles in which a product lies. */
export const bundlesAround = ({ catalog }: School, { id }: Product) =>
  catalog.products
    .filter(({ members }) => members.includes(id))
    .map((bundle) => ({ id: bundle.id, title: bundle.title, seo_title: bundle.seo_title }));
