export { CommonTitleCard, type CommonTitleCardProps } from "./CommonTitleCard";
export { PostActions, type PostActionsProps, PostBookmark } from "./PostActions";
export { TitleCard, type TitleCardProps } from "./TitleCard";
