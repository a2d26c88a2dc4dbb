export { type Column, RailColumn, Room, useColumn, useColumnWidth, useRail, useRoomWidth } from "./column";
export { InColumn } from "./InColumn";
export { PageScroll } from "./PageScroll";
