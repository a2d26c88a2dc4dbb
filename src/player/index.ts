export type { LessonData, PlayerCallbacks, SlidePlayRecord } from "./core";
export { qrCodeBundle } from "./qr-code/qrCodeBundle";
export { KvoSlider, type KvoSliderProps, type LessonPlayerHandle } from "./slides";
