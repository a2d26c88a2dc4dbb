/*
 * Merges the selector groups into one object; if two groups share a name, the one spread later
 * wins.
 */
import { accessSelectors } from "./access";
import { lessonSelectors } from "./lessons";
import { plainSelectors } from "./plain";
import { playTimeSelectors } from "./playTime";
import { productSelectors } from "./products";

export const coursesSelectors = {
  ...plainSelectors,
  ...productSelectors,
  ...accessSelectors,
  ...lessonSelectors,
  ...playTimeSelectors,
};
