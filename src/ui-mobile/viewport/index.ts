export { InView } from "./InView";
export { ViewportScroll } from "./ViewportScroll";
