import type { LessonData, PlayerCallbacks, PlayerTheme } from "../core";

/** What controls over a lesson get; the slide in front they read themselves. */
export interface ControlsProps {
  params: LessonData;
  callbacks: PlayerCallbacks;
  theme: PlayerTheme;
  dimensions: { width: number; height: number };
}
