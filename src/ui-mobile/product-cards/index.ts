export { CoverCard } from "./CoverCard";
export { MediaCardRegistry as MediaCard } from "./MediaCardRegistry";
export { ProfileCard } from "./ProfileCard";
export { useNewest } from "./useNewest";
export { useCoverGround, usePictureGround } from "./usePictureGround";
export { WideCardRegistry as WideCard } from "./WideCardRegistry";
