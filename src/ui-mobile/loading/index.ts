export { BusySign } from "./BusySign";
export { DashBorder } from "./DashBorder";
export { Divider, type DividerProps } from "./Divider";
export { Loading, Loading as Spinner, type LoadingProps, PlainLoading } from "./Loading";
export { LoadingLine } from "./LoadingLine";
export { ProgressBar, type ProgressBarProps } from "./ProgressBar";
