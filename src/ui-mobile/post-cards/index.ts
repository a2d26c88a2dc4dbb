export { CommonTitleCard, type CommonTitleCardProps } from "./CommonTitleCard";
export { TitleCard, type TitleCardProps } from "./TitleCard";
