// What main screens draw by name, see `lateView`. It comes in a file of code of its own, so it takes nothing from an index.
export { InstituteSheet as instituteSheet } from "../institute/InstituteSheet";
export { MainContent as categoryStoreContent } from "../store/category-based/MainContent";
export { HeroHeader as heroHeader } from "../store/HeroHeader";
export { WidgetList as productWidgetList } from "../widgets/WidgetList";
export { WidgetSource as widgetSource } from "../widgets/WidgetSource";
