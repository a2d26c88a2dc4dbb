export { BusySign } from "./BusySign";
export { DashBorder } from "./DashBorder";
export { Divider, type DividerProps } from "./Divider";
export { Loading, Loading as Spinner, PlainLoading } from "./Loading";
export { LoadingLine } from "./LoadingLine";
export { ProgressBar } from "./ProgressBar";
