import { enCommon } from "./en/common";
import { firstWords } from "./en/firstWords";
import { enPellumo } from "./en/pellumo";
import type { Namespace } from "./keys";
import type { Table } from "./lookup";

const withPages: Table = {};

/** What the app may say before its first page. `allTexts` replaces it when that page is loaded. */
export const builtInTexts: Record<Namespace, Table> = {
  ...firstWords,
  common: enCommon,
  pellumo: enPellumo,
  product: withPages,
  payment: withPages,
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
