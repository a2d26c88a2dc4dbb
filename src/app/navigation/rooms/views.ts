// What screens of the first download draw by name, see `lateView`.
export {
  InstituteSheet as instituteSheet,
  WidgetList as productWidgetList,
  WidgetSource as widgetSource,
} from "@/catalog";
