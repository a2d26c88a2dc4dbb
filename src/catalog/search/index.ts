export { BundleSearch, type BundleSearchProps } from "./BundleSearch";
export { findMembers } from "./findMembers";
export { GlobalSearchList, type GlobalSearchListProps } from "./GlobalSearchList";
export { MemberList } from "./MemberList";
export { SearchAdapter, type SearchCallbacks, type SearchProps } from "./SearchAdapter";
export type { SearchData } from "./SearchUtils";
