export { ColumnProvider } from "./ColumnProvider";
export {
  AvailableWidth,
  type Column,
  RailColumn,
  useAvailableWidth,
  useBeside,
  useColumn,
  useColumnWidth,
  useRail,
  useRailWidth,
} from "./column";
export { InColumn } from "./InColumn";
export { PageScroll } from "./PageScroll";
