export { BannerCard, type BannerCardProps } from "./BannerCard";
export { SchoolLock } from "./SchoolLock";
export { StatusBarComponent } from "./StatusBarComponent";
export { TopNav, type TopNavProps } from "./TopNav";
export { TouchableListItem, type TouchableListItemProps } from "./TouchableListItem";
