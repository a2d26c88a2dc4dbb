export type * from "./models";
export { ReportForm } from "./report/ReportForm";
