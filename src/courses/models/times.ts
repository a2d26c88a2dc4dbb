/** A date and time as the platform writes it. */
export type PlatformTime = string;

/** When something held back is let go. */
export interface DripData {
  lessonReleaseDateInMiliSeconds: number;
  /** "Mar 13 '26". */
  releaseDate: string;
  isReleased: boolean;
}
