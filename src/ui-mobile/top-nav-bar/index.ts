export { NotificationIcon } from "./NotificationIcon";
export { PageFrame } from "./PageFrame";
export type { ScrollEvent } from "./scroll";
export { TopNavBar, type TopNavBarProps } from "./TopNavBar";
export type { TopNavBarHandle } from "./useCollapse";
