export { Sheet, SheetRow } from "./Sheet";
