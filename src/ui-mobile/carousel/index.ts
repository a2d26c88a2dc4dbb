export { Carousel } from "./Carousel";
export { Pager } from "./Pager";
export { useTrack } from "./useTrack";
export { VirtualizedView } from "./VirtualizedView";
