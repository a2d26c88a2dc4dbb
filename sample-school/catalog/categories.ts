/*
 * Builds the category lists for products and for posts in the same shape, each with the ids and
 * the number of items that belong to a category. The order of the items is sent as JSON text
 * within the answer. Two categories get an unusable order on purpose, so that a client has to cope
 * with one.
 */
import { postCategories } from "../newsfeed/posts";
import type { School } from "../school";
import type { Product } from "./data";
import { productKind } from "./kinds";

/** The keys of `product_order`, which lists a category's products by their kind. */
const orderKeys: Record<number, string> = {
  [productKind.course]: "courses",
  [productKind.test]: "mocktests",
  [productKind.bundle]: "bundles",
  [productKind.testSeries]: "test_series",
  [productKind.telegram]: "telegrams",
  [productKind.ebook]: "ebooks",
  [productKind.podcast]: "podcasts",
  [productKind.webinar]: "webinars",
  [productKind.digital]: "digital_products",
  [productKind.batch]: "batches",
};

/**
 * orderOf cuts the text for this category after 30 characters, which leaves invalid JSON.
 */
const unreadable = 67;
/**
 * The order of this category is null instead of text.
 */
const unordered = 68;

/**
 * Each kind gets its key even if the category has no such products; the list is empty then. Object
 * keys are strings, so the kind is converted back to a number before it is compared.
 */
function orderOf(id: number, products: Product[]): string | null {
  if (id === unordered) return null;
  const order = Object.entries(orderKeys).map(([kind, key]) => [
    key,
    products.filter(({ course_type }) => course_type === Number(kind)).map((product) => product.id),
  ]);
  const text = JSON.stringify({ product_order: Object.fromEntries(order), post_order: [] });
  return id === unreadable ? text.slice(0, 30) : text;
}

const drawn = (slug: string) => `{{CDN_BASE_URL}}/drawings/${slug}.svg`;

const pictures: Record<number, string> = {
  61: drawn("living-things"),
  62: drawn("earth-and-sky"),
  63: "{{CDN_BASE_URL}}/landscapes/languages-and-writing.png",
  64: drawn("making-things"),
  91: drawn("field-notes"),
  92: drawn("behind-the-scenes"),
};

/**
 * The same picture is sent under two names, and both are null for a category without one.
 */
const pictureOf = (id: number) => ({ image: pictures[id] ?? null, category_img_src: pictures[id] ?? null });

/**
 * Product categories with the ids of their products. `category_order` still contains the id of a deleted category,
 * because this can happen on the real server.
 */
export function categoriesOf({ catalog }: School, products: Product[]) {
  const { categories } = catalog;
  return {
    category_list: categories.map((category) => {
      // A product counts in each category that it names. Only the products passed by the caller
      // are counted, not the whole catalog.
      const own = products.filter((product) => product.categories.includes(category.id));
      return {
        ...category,
        ...pictureOf(category.id),
        seo_description: "",
        post_count: 0,
        product_count: own.length,
        content_order: orderOf(category.id, own),
      };
    }),
    category_order: categories.length ? [...categories.map(({ id }) => id), 69] : [],
  };
}

/** Categories of posts. Each contains the posts of certain types. */
export function postCategoriesOf({ posts }: School) {
  // Taking `posts` out of the category keeps the list of types out of the answer.
  const categories = postCategories.map(({ posts: types, ...category }) => {
    // Posts without a publication time are neither counted nor listed.
    const own = posts.filter((post) => post.published_at && types.includes(post.post_type_id));
    return {
      ...category,
      ...pictureOf(category.id),
      seo_description: "",
      product_count: 0,
      post_count: own.length,
      content_order: JSON.stringify({ product_order: {}, post_order: own.map(({ id }) => id) }),
    };
  });
  return { category_list: categories, category_order: categories.map(({ id }) => id) };
}
