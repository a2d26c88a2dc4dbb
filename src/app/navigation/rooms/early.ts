import * as views from "@/catalog/main-screen/lateViews";
import * as search from "@/catalog/search/page";
import { earlyBundles } from "../../store/earlyBundles";

// What the first screen shows, or opens at the first tap, beside its products: a small file, ahead of that of all pages.
export const early = {
  bundles: () => earlyBundles(),
  search: () => search.default,
  views: () => views,
};
