import { twoWay } from "./table";

export const customPageStates = twoWay({
  INITIAL: 0,
  FETCH_CUSTOM_PAGE_DETAILS: 1,
});
