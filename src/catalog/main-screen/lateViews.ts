// Components that main screens load by name with `lateView`. Their code loads right after the first screen.
export { InstituteSheet as instituteSheet } from "../institute/InstituteSheet";
export { MainContent as categoryStoreContent } from "../store/category-based/MainContent";
export { HeroHeader as heroHeader } from "../store/HeroHeader";
export { WidgetList as productWidgetList, WidgetsAhead as widgetsAhead } from "../widgets/WidgetList";
export { WidgetSource as widgetSource } from "../widgets/WidgetSource";
