export { TopNavigationAction } from "@/ui-mobile/controls";
export { SchoolLock } from "./SchoolLock";
export { StatusBarComponent } from "./StatusBarComponent";
export { TopNav, type TopNavProps } from "./TopNav";
export { TouchableListItem } from "./TouchableListItem";
