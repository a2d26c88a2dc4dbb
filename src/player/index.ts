export { useWayOut } from "./controls";
export type { LessonData, PlayerCallbacks, SlidePlayRecord } from "./core";
export { EmbeddedPlayer, type EmbeddedPlayerProps, getPlayerSlideData, type PlayerTicket } from "./embedded";
export { navigateToSystemConfigurationCheck, navigateToTroubleshooting } from "./navigation";
export { KvoSlider, type KvoSliderProps, type LessonPlayerHandle } from "./slides";
