export { KvoSlider, type LessonPlayerHandle } from "./KvoSlider";
