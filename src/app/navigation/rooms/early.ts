import * as views from "@/catalog/main-screen/lateViews";
import * as search from "@/catalog/search/page";
import { earlyBundles } from "../../store/earlyBundles";

// The search, and the store bundles and views that the first screen needs in addition to its products. They
// are in a small file of their own, which loads before the file with all pages.
export const early = {
  bundles: () => earlyBundles(),
  search: () => search.default,
  views: () => views,
};
