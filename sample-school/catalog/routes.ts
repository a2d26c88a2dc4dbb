import { syllabusOf } from "../courses/syllabus";
import { json } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import { type Product, productKind } from "./data";
import { holdOf, toAccess } from "./holds";

const { course, test, bundle, testSeries, batch } = productKind;
const published = 2;

/** Lessons of a course, questions of a test, members of a group of products. */
const sizes: Record<number, number> = { [test]: 20, [testSeries]: 12, [bundle]: 4, [batch]: 3 };
const sizeOf = (product: Product) =>
  product.course_type === course
    ? syllabusOf(product).lessons.filter((lesson) => !lesson.hide_lesson).length
    : (sizes[product.course_type] ?? 0);

const toAnswer = (product: Product, { settings }: Call) => ({
  id: product.id,
  course_type: product.course_type,
  lesson_count: sizeOf(product),
  is_free: product.price === 0,
  signup_type: 1,
  new_course_access_type: 3,
  status: published,
  seo_title: product.seo_title,
  title: product.title,
  tag: "",
  short_description: product.short_description,
  rating: 4.5,
  trial_lessons_count: 0,
  start_time: null,
  end_time: null,
  image_url: product.image_url?.replace("{{CDN_BASE_URL}}", settings.CDN_BASE_URL) ?? null,
  price: product.price,
});

/** What the learner has, and what the school offers besides. */
function list(call: Call) {
  const { school, learner } = call;
  const products = school.catalog.products.map((product) => ({
    product: toAnswer(product, call),
    hold: holdOf(school, learner?.id, product.id),
  }));
  const { categories } = school.catalog;
  return json({
    courses: products.flatMap(({ product, hold }) => (hold ? [] : [product])),
    enrolled_courses: products.flatMap(({ product, hold }) => {
      if (!hold) return [];
      const { activation_type, end_date } = toAccess(hold);
      return [{ course_id: product.id, activation_type, exam_date: end_date, course: product }];
    }),
    in_app_purchases: [],
    category: {
      category_list: categories.map((category) => ({
        ...category,
        seo_description: "",
        product_count: school.catalog.products.filter((one) => one.categories.includes(category.id)).length,
        content_order: null,
      })),
      category_order: categories.map(({ id }) => id),
    },
    segment: null,
  });
}

const prices = ({ school }: Call) =>
  json({
    default_product_pricings: Object.fromEntries(
      school.catalog.products.map(({ id, price }) => [
        id,
        { pricing_type: price ? "otp" : "free", price, discount_price: 0, validity: 365, end_date: null },
      ]),
    ),
    in_app_purchases: [],
  });

export const catalogRoutes = [
  forAll("GET", "/learner/v17/courses", list),
  forAll("GET", "/learner/v1/product_pricings/default_product_pricings", prices),
];
