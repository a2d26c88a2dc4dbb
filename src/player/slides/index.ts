export { KvoSlider, type KvoSliderProps, type LessonPlayerHandle } from "./KvoSlider";
