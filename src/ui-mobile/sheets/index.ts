export { Sheet, SheetRow, type SheetRowProps } from "./Sheet";
