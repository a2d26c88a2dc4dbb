export { RaiseTicketButton } from "./form/RaiseTicketButton";
export type * from "./models";
export { ReportForm } from "./report/ReportForm";
export { SystemConfigurationCheck, type TestVideoProps } from "./system-check/SystemConfigurationCheck";
