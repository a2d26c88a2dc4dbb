export interface PickedFile {
  uri: string;
  /** Size in bytes, if the picker reports it. */
  size?: number;
  name?: string;
  /** MIME type. Undefined for photos. */
  type?: string;
}

export type PickResult =
  { kind: "picked"; file: PickedFile } | { kind: "cancelled" } | { kind: "failed"; message: string };

/** Texts of the dialog that is shown when the camera permission was refused. */
export interface RefusalTexts {
  title: string;
  text: string;
  retry: string;
  close: string;
}

export interface Pickers {
  pickPhoto(source: "library" | "camera", refusal: RefusalTexts): Promise<PickResult>;
  /** Picks a document of the given MIME types. */
  pickDocument(types: string[]): Promise<PickResult>;
  /**
   * Must be called when the system has recreated the app's activity. Returns whether the app was waiting for a photo.
   * If so, the picker's result never arrives, and the JavaScript must be restarted before another photo can be taken.
   * The next call of `pickPhoto` returns the photo if the learner had already taken it.
   */
  giveUpPhoto(): Promise<boolean>;
  /** Must be called after a sign-out, so that the next learner doesn't get a photo that the previous learner took. */
  forgetPhoto(): void;
}

/** Matches the names that the picker gives to photos without a name, such as new photos from the camera. */
export const temporaryName = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/i;
