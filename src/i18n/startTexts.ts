import { enCommon } from "./en/common";
import { firstWords } from "./en/firstWords";
import { enPellumo } from "./en/pellumo";
import { enProduct } from "./en/product";
import type { Namespace } from "./keys";
import type { Table } from "./lookup";

const withPages: Table = {};

/**
 * The texts that are needed on the first screen. They are loaded before the others, so that the app starts faster.
 * `allTexts` replaces them when the other pages are loaded.
 */
export const builtInTexts: Record<Namespace, Table> = {
  ...firstWords,
  common: enCommon,
  pellumo: enPellumo,
  product: enProduct,
  testPlayer: withPages,
  result: withPages,
  discussion: withPages,
  testSeriesAnalytics: withPages,
  error: withPages,
  invite: withPages,
  profileFields: withPages,
  segment: withPages,
  troubleShoot: withPages,
  kodraLab: withPages,
};
