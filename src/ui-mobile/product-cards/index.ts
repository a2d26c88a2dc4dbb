export { CommonTitleCard, type CommonTitleCardProps } from "./CommonTitleCard";
export { CoverCard, type CoverCardProps } from "./CoverCard";
export {
  MediaCardRegistry as MediaCard,
  type MediaCardRegistryProps as MediaCardProps,
} from "./MediaCardRegistry";
export { ProfileCard, type ProfileCardProps } from "./ProfileCard";
export { TitleCard, type TitleCardProps } from "./TitleCard";
export { type WideCardProps, WideCardRegistry as WideCard } from "./WideCardRegistry";
