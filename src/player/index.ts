export { useWayOut } from "./controls";
export type { LessonData, PlayerCallbacks, SlidePlayRecord } from "./core";
export { BuyBar } from "./course-player/BuyBar";
export { useCourseStandIn } from "./course-player/CourseStandIn";
export { useLessonNavigation } from "./course-player/useLessonNavigation";
export { EmbeddedPlayer, type EmbeddedPlayerProps, getPlayerSlideData, type PlayerTicket } from "./embedded";
export { navigateToSystemConfigurationCheck, navigateToTroubleshooting } from "./navigation";
export { PurchaseOverlay } from "./panels";
export { KvoSlider, type KvoSliderProps, type LessonPlayerHandle } from "./slides";
