export { BundleSearch } from "./BundleSearch";
export { findMembers } from "./findMembers";
export { GlobalSearchList } from "./GlobalSearchList";
export { MemberList } from "./MemberList";
export { SearchAdapter, type SearchProps } from "./SearchAdapter";
