export { Carousel, type CarouselItem, type CarouselProps } from "./Carousel";
export { Pager } from "./Pager";
export { useTrack } from "./useTrack";
export { VirtualizedView, type VirtualizedViewProps } from "./VirtualizedView";
