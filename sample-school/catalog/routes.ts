import { bundlesAround, summaryOf } from "../courses/members";
import { scheduleOf } from "../exams/quizzes";
import { json } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import { forWidgets } from "../kernel/widgets";
import type { School } from "../school";
import { findAlert, listAlerts } from "./alerts";
import { batchRoutes } from "./batches";
import { categoriesOf, postCategoriesOf } from "./categories";
import type { Product } from "./data";
import { holdOf, toAccess } from "./holds";
import { institutePage } from "./institute";
import { type Plan, plansOf } from "./plans";
import { search } from "./search";

/**
 * School id of the evening college, a sample school with courses of its own. All other sample schools sell the courses
 * of the main sample school.
 */
const college = 8;
const soldAgain = 3001;

/**
 * Products of the school that the request names. If the request also names a segment (such as an exam or a
 * year), only the products for this segment.
 */
function productsFor({ school, query }: Call) {
  const own = Number(query.get("school_id")) === college ? college : 7;
  const group = school.segments.products.get(Number(query.get("segment_id")));
  return school.catalog.products.filter(
    (product) => product.school === own && (!group || group.includes(product.id)),
  );
}

const usualPlan = ({ startedAt }: School, product: Product) =>
  plansOf(product, startedAt).find((plan) => plan.is_default_plan);

function toAnswer(school: School, product: Product) {
  const usual = usualPlan(school, product);
  return {
    ...summaryOf(product),
    ...scheduleOf(product.id, school),
    price: usual?.price ?? product.price,
    discount_price: usual?.discount_price ?? 0,
    validity: usual?.validity ?? null,
  };
}

/**
 * Lists the learner's products and the products on offer. Products that the learner owns are not on offer, except for
 * one test series that can be bought again.
 */
function list(call: Call) {
  const { school, learner } = call;
  const products = productsFor(call);
  const isOffered = ({ id, isSoldAlone }: Product) =>
    isSoldAlone && (id === soldAgain || !holdOf(school, learner?.id, id));
  return json({
    courses: products.filter(isOffered).map((product) => toAnswer(school, product)),
    enrolled_courses: products.flatMap((product) => {
      const hold = holdOf(school, learner?.id, product.id);
      if (!hold) return [];
      const { activation_type, end_date } = toAccess(hold);
      return [
        { course_id: product.id, activation_type, exam_date: end_date, course: toAnswer(school, product) },
      ];
    }),
    in_app_purchases: [],
    category: categoriesOf(school, products),
    segment: null,
  });
}

/** Id of a product whose prices are sent as strings, because the real server does so for some products. */
const withTexts = 1014;
const inTexts = ({ price, discount_price }: Plan) => ({
  price: String(price),
  discount_price: String(discount_price),
});

/**
 * Default price plan of each product. Free products have no price plan, and some other products have no default plan.
 */
const prices = (call: Call) =>
  json({
    default_product_pricings: Object.fromEntries(
      productsFor(call).flatMap((product) => {
        const usual = usualPlan(call.school, product);
        if (!usual) return [];
        return [[product.id, product.id === withTexts ? { ...usual, ...inTexts(usual) } : usual]];
      }),
    ),
    in_app_purchases: [],
  });

function bundleIds({ school, query }: Call) {
  const product = school.catalog.products.find(({ id }) => id === Number(query.get("course_id")));
  return json({ bundle_ids: product ? bundlesAround(school, product).map(({ id }) => id) : [] });
}

/** Lists the categories of posts, or those of products if `content_type` is 0. */
function listCategories(call: Call) {
  const isOfProducts = call.query.get("content_type") === "0";
  const { category_list, category_order } = isOfProducts
    ? categoriesOf(call.school, productsFor(call))
    : postCategoriesOf(call.school);
  return json({ categories: category_list, category_order });
}

export const catalogRoutes = [
  forAll("GET", "/learner/v17/courses", list),
  forAll("GET", "/learner/v17/courses/bundle_ids", bundleIds),
  forAll("GET", "/learner/v1/product_pricings/default_product_pricings", prices),
  forAll("POST", "/learner/v1/search", search),
  forWidgets("/learner/v5/alerts", listAlerts),
  forWidgets("/learner/v5/alerts/:id", findAlert),
  forWidgets("/learner/v10/categories", listCategories),
  forAll("GET", "/learner/v9/institute_page/:school", institutePage),
  ...batchRoutes,
];
