import type { LessonRecord } from "../courses/slides";
import { syllabusOf } from "../courses/syllabus";
import { json } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import type { Product } from "./data";
import { hasLessons } from "./kinds";

interface Hit {
  product: Product;
  lesson: LessonRecord;
}

/**
 * Terms that occur in the content of lessons. `in` lists the courses that contain the term, `count` is the number of
 * lessons found in these courses, and `test` is the id of a lesson with a test that contains the term.
 */
const spoken: Record<string, { in: number[]; count: number; test: number }> = {
  cell: { in: [1003, 1007], count: 24, test: 3_001_001 },
  cloud: { in: [1001, 1002], count: 23, test: 3_002_001 },
};

function find(products: Product[], keyword: string): Hit[] {
  const all = products
    .filter(({ course_type }) => hasLessons(course_type))
    .flatMap((product) =>
      syllabusOf(product).lessons.flatMap((lesson) => (lesson.hide_lesson ? [] : [{ product, lesson }])),
    );
  const word = spoken[keyword];
  if (!word) return all.filter(({ lesson }) => lesson.title.toLowerCase().includes(keyword));
  const said = all.filter(({ product }) => word.in.includes(product.id)).slice(0, word.count);
  // If a lesson contains the term twice, the real server lists the lesson twice.
  const twice = keyword === "cloud" ? said.slice(0, 1) : [];
  return [...said, ...twice, ...all.filter(({ lesson }) => lesson.id === word.test)];
}

const toAnswer = ({ product, lesson }: Hit) => ({
  _index: "lessons",
  _source: {
    duration: lesson.duration,
    thumbnail: null,
    school_id: product.school,
    product_id: product.id,
    short_desc: lesson.short_description,
    title: lesson.title,
    lesson_id: lesson.id,
    long_desc: lesson.long_description,
    product_type: product.course_type,
    seo_title: product.seo_title,
    section_id: lesson.section_id,
    course_title: product.title,
    lesson_type: lesson.lesson_type,
    product_title: product.title,
    is_trial: lesson.is_trial,
  },
});

/** Finds lessons by a term in their content. `page` is the offset of the first hit, not a page number. */
export function search({ school, body }: Call) {
  const wish = (body.search ?? {}) as Record<string, unknown>;
  const keyword = String(wish.keyword ?? "")
    .trim()
    .toLowerCase();
  const bundle = school.catalog.products.find(({ id }) => id === Number(wish.bundle_id));
  const ids = bundle?.members ?? (Array.isArray(wish.product_ids) ? wish.product_ids.map(Number) : undefined);
  const products = school.catalog.products.filter(
    ({ id, course_type }) =>
      (!ids || ids.includes(id)) && (!wish.product_type || course_type === Number(wish.product_type)),
  );
  const hits = keyword ? find(products, keyword) : [];
  const first = Number(wish.page) || 0;
  const page = hits.slice(first, first + (Number(wish.page_size) || 10));
  return json({ message: { hits: { hits: page.map(toAnswer), total: { value: hits.length } } } });
}
