export { CoverCard, type CoverCardProps } from "./CoverCard";
export {
  MediaCardRegistry as MediaCard,
  type MediaCardRegistryProps as MediaCardProps,
} from "./MediaCardRegistry";
export { ProfileCard, type ProfileCardProps } from "./ProfileCard";
export { useNewest } from "./useNewest";
export { useCoverGround, usePictureGround } from "./usePictureGround";
export { type WideCardProps, WideCardRegistry as WideCard } from "./WideCardRegistry";
