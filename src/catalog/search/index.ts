export { BundleSearch, type BundleSearchProps } from "./BundleSearch";
export { GlobalSearchList, type GlobalSearchListProps } from "./GlobalSearchList";
export { MemberRow } from "./MemberRow";
export { SearchAdapter, type SearchCallbacks, type SearchProps } from "./SearchAdapter";
export type { SearchData } from "./SearchUtils";
