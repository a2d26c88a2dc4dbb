// What screens of the first download draw by name, see `lateView`.
export {
  CategoryStoreContent as categoryStoreContent,
  HeroHeader as heroHeader,
  InstituteSheet as instituteSheet,
  WidgetList as productWidgetList,
  WidgetSource as widgetSource,
} from "@/catalog";
