export { CommonTitleCard } from "./CommonTitleCard";
export { PostActions, PostBookmark } from "./PostActions";
export { TitleCard, type TitleCardProps } from "./TitleCard";
