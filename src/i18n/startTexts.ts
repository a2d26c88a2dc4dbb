import { enCommon } from "./en/common";
import { firstWords } from "./en/firstWords";
import { enPellumo } from "./en/pellumo";
import { enProduct } from "./en/product";
import type { Namespace } from "./keys";
import type { Table } from "./lookup";

const withPages: Table = {};

/** What the app may say on its first screen: the start waits for no other texts. `allTexts` replaces it when another page is loaded. */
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
