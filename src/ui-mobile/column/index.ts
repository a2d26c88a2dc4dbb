export { ColumnRoom } from "./ColumnRoom";
export {
  type Column,
  RailColumn,
  Room,
  useBeside,
  useColumn,
  useColumnWidth,
  useRail,
  useRailWidth,
  useRoomWidth,
} from "./column";
export { InColumn } from "./InColumn";
export { PageScroll } from "./PageScroll";
