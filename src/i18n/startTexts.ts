import { enCommon } from "./en/common";
import { enFirstWords } from "./en/firstWords";
import { enPellumo } from "./en/pellumo";
import type { Namespace } from "./keys";
import type { Table } from "./lookup";

const withPages: Table = {};

/** What the app may say before its first page. `allTexts` replaces it when that page is loaded. */
export const builtInTexts: Record<Namespace, Table> = {
  translation: enFirstWords,
  common: enCommon,
  pellumo: enPellumo,
  product: withPages,
  payment: withPages,
  testPlayer: withPages,
  result: withPages,
  newsfeed: withPages,
  player: withPages,
  discussion: withPages,
  account: withPages,
  support: withPages,
  testSeriesAnalytics: withPages,
  error: withPages,
  invite: withPages,
  profileFields: withPages,
  segment: withPages,
  subscription: withPages,
  community: withPages,
  troubleShoot: withPages,
  kodraLab: withPages,
};
