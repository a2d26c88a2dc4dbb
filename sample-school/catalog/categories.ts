import type { School } from "../school";
import type { Product } from "./data";
import { productKind } from "./kinds";

/** The names under which a category's order lists each kind of product. */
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

const unreadable = 67;
const unordered = 68;

function orderOf(id: number, products: Product[]): string | null {
  if (id === unordered) return null;
  const order = Object.entries(orderKeys).map(([kind, key]) => [
    key,
    products.filter(({ course_type }) => course_type === Number(kind)).map((product) => product.id),
  ]);
  const text = JSON.stringify({ product_order: Object.fromEntries(order), post_order: {} });
  return id === unreadable ? text.slice(0, 30) : text;
}

/** Categories with what lies in them. The school's order still names one that it has given up. */
export function categoriesOf({ catalog }: School, products: Product[]) {
  const { categories } = catalog;
  return {
    category_list: categories.map((category) => {
      const own = products.filter((product) => product.categories.includes(category.id));
      return {
        ...category,
        seo_description: "",
        product_count: own.length,
        content_order: orderOf(category.id, own),
      };
    }),
    category_order: categories.length ? [...categories.map(({ id }) => id), 69] : [],
  };
}
