import type { ValueOf } from "./table";

/** Looks of the post types list: the school's colours, or one colour for every tile. */
export const TStyleVariant = Object.freeze({
  TAVORO: "tavoro",
  TESSIL_QUARN: "tessilQuarn",
} as const);
export type TStyleVariant = ValueOf<typeof TStyleVariant>;
