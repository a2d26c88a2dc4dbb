export { newsfeedNavigation } from "./callbacks/newsfeedNavigation";
export { AlertCard } from "./cards/AlertCard";
export { authorLine } from "./cards/authorLine";
export { CategoryCard } from "./cards/CategoryCard";
export { LessonCard as NewsfeedCourseDetailsLessonCard } from "./cards/LessonCard";
export { MiniTitleCard } from "./cards/MiniTitleCard";
export { NewsfeedBaseCard } from "./cards/NewsfeedBaseCard";
export { NewsfeedCard } from "./cards/NewsfeedCard";
export { Recents } from "./cards/Recents";
export { nameOf as widgetNameOf } from "./heights";
export { getWidgetParams, getWidgetType, getWidgetTypeIndex } from "./keys";
export type {
  ProductWidgetListProps,
  ScreenWidgetHeader,
  WidgetConfig,
  WidgetConfigs,
  WidgetPageCallbacks,
  WidgetPageData,
} from "./models";
export { ProductWidgetList } from "./ProductWidgetList";
export { PostTypesList } from "./views/PostTypesList";
export { Strip, StripHeader } from "./views/Strip";
export { Widget, type WidgetExport } from "./Widget";
export { WidgetsRoom } from "./WidgetsRoom";
export { withWidgets } from "./withWidgets";
