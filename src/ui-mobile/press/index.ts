export { feedbackOf, slopFor, TOUCH_SIZE } from "./feedback";
export { onKeys } from "./keys";
