import type { LessonData, PlayerCallbacks, PlayerTheme } from "../core";

/** The controls read the current slide from the store. */
export interface ControlsProps {
  params: LessonData;
  callbacks: PlayerCallbacks;
  theme: PlayerTheme;
  dimensions: { width: number; height: number };
}
