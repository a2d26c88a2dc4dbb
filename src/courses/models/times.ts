/** A date and time in the format that the school's server uses. */
export type PlatformTime = string;

/** When a locked lesson or test is released. */
export interface DripData {
  lessonReleaseDateInMiliSeconds: number;
  /** For example "Mar 13 '26". */
  releaseDate: string;
  isReleased: boolean;
}
