export { qrCodeBundle } from "./bundles/qrCodeBundle";
export type { LessonData, PlayerCallbacks, SlidePlayRecord } from "./core";
export { KvoSlider, type KvoSliderProps, type LessonPlayerHandle } from "./slides";
