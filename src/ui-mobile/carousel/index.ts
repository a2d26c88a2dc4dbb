export { Carousel, type CarouselItem, type CarouselProps } from "./Carousel";
export { Pager } from "./Pager";
export { VirtualizedView, type VirtualizedViewProps } from "./VirtualizedView";
