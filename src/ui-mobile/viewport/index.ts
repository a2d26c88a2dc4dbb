export { InView } from "./InView";
export { ViewportScroll } from "./ViewportScroll";
export { locate, ViewportContext } from "./viewport";
