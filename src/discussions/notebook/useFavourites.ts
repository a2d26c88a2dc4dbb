import { useAppStore, useStore } from "@/core/store";
import { titleKeys } from "@/courses";
import type { Translate } from "@/i18n";

/** Title of a product type. Null for types that can't be favourites. */
export function getProductTypeTitle(courseType: number, t: Translate<"common">): string | null {
  const title = titleKeys[courseType];
  return title ? t(title) : null;
}

/** The learner's favourite products, for a page that lists them. */
export function useFavourites() {
  const app = useAppStore();
  const data = useStore(
    "selectProductsList",
    "selectProductsFetchStatus",
    "selectProductsError",
    "selectFavouriteData",
    "selectFavouritesFetchStatus",
    "selectNotesFetchError",
    "selectPricing",
  );
  return {
    data,
    callbacks: {
      doLoadMoreFavourites: (page: number) => app.doFetchFavourites(page),
      deleteFavouritesCourse: app.doDeleteFavouritesCourse,
    },
    helpers: { getProductTypeTitle },
  };
}
