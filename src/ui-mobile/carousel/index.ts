export { Carousel, type CarouselItem, type CarouselProps } from "./Carousel";
export { DuoToneImage, type DuoToneImageProps } from "./DuoToneImage";
export { Pager } from "./Pager";
export { VirtualizedView, type VirtualizedViewProps } from "./VirtualizedView";
