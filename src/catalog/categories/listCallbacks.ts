/*
 * Gathers the navigation actions and the refetch of a product list into one object for a given
 * store. openListed picks the screen for a pressed product, whereas the details and player
 * callbacks go to a fixed screen with the product as its parameters.
 */
import { navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import type { LessonParams } from "@/courses";
import { navigate, navigateBack } from "@/navigation";
import { onReFetchProducts } from "../products/refetchProducts";
import { openListed } from "./openListed";

/** Callbacks for all pages that list products. */
export const listCallbacks = (store: AppStore) => ({
  navigateBack,
  navigateToCourse: openListed(store),
  navigateToCourseDetails: (product: LessonParams) => navigate(screens.COURSE_DETAILS, product),
  navigateToLessonPlayer: (product: LessonParams) => navigate(screens.LESSON_PLAYER, product),
  onReFetchProducts: () => onReFetchProducts(store),
});
export type ListCallbacks = ReturnType<typeof listCallbacks>;
