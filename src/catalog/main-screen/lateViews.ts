// Components that main screens load by name, see `lateView`. Their code isn't part of the first download.
export { InstituteSheet as instituteSheet } from "../institute/InstituteSheet";
export { MainContent as categoryStoreContent } from "../store/category-based/MainContent";
export { HeroHeader as heroHeader } from "../store/HeroHeader";
export { WidgetList as productWidgetList, WidgetsAhead as widgetsAhead } from "../widgets/WidgetList";
export { WidgetSource as widgetSource } from "../widgets/WidgetSource";
