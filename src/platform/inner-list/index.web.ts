export { drawInnerList } from "./InnerList";
