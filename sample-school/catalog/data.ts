/*
 * Expands short table rows into the full products of two schools, 7 and 8. What a row doesn't
 * hold, such as the contents of a bundle or a missing picture, comes from small tables that are
 * looked up by product id. createCatalog makes new product objects at each call, while the
 * categories and teachers are the same lists each time.
 */
import { isBundle } from "./kinds";
import { categories, teachers } from "./lists";
import { collegeRows, mainRows, type Row } from "./products";

export { productKind } from "./kinds";

export interface Product {
  id: number;
  school: number;
  seo_title: string;
  course_type: number;
  title: string;
  short_description: string | null;
  image_url: string | null;
  teachers: number[];
  categories: number[];
  /** The price in whole units of the school's currency, or 0 if the product is free. */
  price: number;
  /** Ids of the products inside a bundle. */
  members: number[];
  isPrivate: boolean;
  isSoldAlone: boolean;
}

/**
 * Contents of the bundles by product id. An entry has an effect only if isBundle accepts the
 * product's kind.
 */
const members: Record<number, number[]> = {
  4001: [1003, 1007, 1010, 2001, 3001, 1103, 1201],
  4002: [1001, 1002, 2004, 3002, 1102],
  4003: [1001],
  1701: [1003, 1010, 1651],
  601: [611, 612, 613, 614, 615, 616],
  602: [611, 613],
  603: [611],
  604: [611, 613, 614, 615, 616],
  605: [612],
};

const notSoldAlone = [1103, 1651, 611];
const privately = [1008, 1101, 1102];
const withoutPicture = [1013];
/** Additional teachers of some products. The main teacher is in the table of products. */
const taughtBy: Record<number, number[]> = { 1004: [3, 6], 4002: [4, 5] };

/**
 * Turns "Moths, Live!" into "moths-live": each run of other characters becomes one hyphen, and a
 * hyphen at either end is removed.
 */
const slug = (title: string) =>
  title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

/**
 * The title determines both seo_title and the path of the cover, so a new title changes both. An
 * entry in taughtBy replaces the row's teacher and has to name everyone who should appear.
 */
const product = (school: number, [id, kind, title, about, teacher, category, price]: Row): Product => ({
  id,
  school,
  seo_title: slug(title),
  course_type: kind,
  title,
  short_description: about || null,
  image_url: withoutPicture.includes(id) ? null : `{{CDN_BASE_URL}}/covers/${slug(title)}.svg`,
  teachers: taughtBy[id] ?? [teacher],
  categories: [category],
  price,
  members: isBundle(kind) ? (members[id] ?? []) : [],
  isPrivate: privately.includes(id),
  isSoldAlone: !notSoldAlone.includes(id),
});

export const createCatalog = () => ({
  products: [...mainRows.map((row) => product(7, row)), ...collegeRows.map((row) => product(8, row))],
  categories,
  teachers,
});
