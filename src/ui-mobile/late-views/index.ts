export { lateView, provideLateViews } from "./lateView";
