// Components that main screens load by name, see `lateView`. They are in a separate bundle of code.
export { InstituteSheet as instituteSheet } from "../institute/InstituteSheet";
export { MainContent as categoryStoreContent } from "../store/category-based/MainContent";
export { HeroHeader as heroHeader } from "../store/HeroHeader";
export { WidgetList as productWidgetList, WidgetsAhead as widgetsAhead } from "../widgets/WidgetList";
export { WidgetSource as widgetSource } from "../widgets/WidgetSource";
