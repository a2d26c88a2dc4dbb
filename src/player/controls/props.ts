/*
 * Groups what `revise` needs to replay a lesson into one argument.
 */
import type { LessonData, PlayerCallbacks, PlayerTheme } from "../core";

export interface ControlsProps {
  params: LessonData;
  callbacks: PlayerCallbacks;
  theme: PlayerTheme;
  dimensions: { width: number; height: number };
}
