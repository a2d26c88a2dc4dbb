import { navigatorScreens as screens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { type NavigationParams, navigate, navigateBack } from "@/navigation";
import { onReFetchProducts } from "../products/refetchProducts";
import { openListed } from "./openListed";

/** What can be done from every page that lists products, whether of a category or all of a kind. */
export const listCallbacks = (store: AppStore) => ({
  navigateBack,
  navigateToCourse: openListed(store),
  navigateToCourseDetails: (params: NavigationParams) => navigate(screens.COURSE_DETAILS, params),
  navigateToLessonPlayer: (params: NavigationParams) =>
    navigate(screens.LESSON_PLAYER, { ...params, navigationId: Date.now() }),
  onReFetchProducts: () => onReFetchProducts(store),
});
export type ListCallbacks = ReturnType<typeof listCallbacks>;
