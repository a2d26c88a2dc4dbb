/** Bars, lists, cards and sheets: whole pieces of a screen. */
export { Collections, ListCollections } from "@/ui-mobile/collections";
export { MathJaxComponent } from "@/ui-mobile/html-view";
export { DiscussionAndNoteBookInput } from "@/ui-mobile/input-sheet";
export { List, ListItems, ScannableList, SyllabusListModal } from "@/ui-mobile/lists";
export { BottomTabBar, DrawerView } from "@/ui-mobile/navigation-bars";
export {
  CommonTitleCard,
  CoverCard,
  MediaCard,
  ProfileCard,
  TitleCard,
  WideCard,
} from "@/ui-mobile/product-cards";
export { WithThemeContextProvider } from "@/ui-mobile/thumbnails";
export { TopNavBar } from "@/ui-mobile/top-nav-bar";
