/*
 * Numbers two states and derives a type that keeps only the table's number values.
 */
import { twoWay, type ValueOf } from "./table";

export const customPageStates = twoWay({
  INITIAL: 0,
  FETCH_CUSTOM_PAGE_DETAILS: 1,
});
export type CustomPageStates = Extract<ValueOf<typeof customPageStates>, number>;
