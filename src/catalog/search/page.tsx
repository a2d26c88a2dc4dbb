/*
 * Wraps the search screen in three layers: AllCoursesFunction outside, SearchAdapter inside it,
 * and a navigation gate for the GLOBAL_SEARCH screen innermost. Props therefore reach the template
 * only after both outer layers and the gate.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AllCoursesFunction, type AllCoursesProps } from "../categories/AllCoursesFunction";
import { GlobalSearchScreen } from "./GlobalSearchScreen";
import { SearchAdapter, type SearchProps } from "./SearchAdapter";

/**
 * GlobalSearchScreen is the entry under `default`.
 */
const GlobalSearch = templateSelector("GlobalSearch", { default: GlobalSearchScreen });

type PageProps = AllCoursesProps & SearchProps<AllCoursesProps>;

/** The search for products and lessons of the whole school. */
export default AllCoursesFunction(
  SearchAdapter<AllCoursesProps>(
    navigationGate((props: PageProps) => <GlobalSearch {...props} />, navigatorScreens.GLOBAL_SEARCH),
  ),
);
