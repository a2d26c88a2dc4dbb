import { lateView } from "@/ui-mobile/late-views";
import { Loading } from "@/ui-mobile/loading";
import type { MainProductsListProps } from "./content";

declare global {
  interface LateViews {
    mainProductsList: MainProductsListProps;
  }
}

const Waiting = () => <Loading useThemeBackground size="small" />;

/** The products of a main screen. Their code comes while the products themselves are asked for. */
export const MainProductsList = lateView("mainProductsList", Waiting);
