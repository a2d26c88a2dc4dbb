export interface PickedFile {
  uri: string;
  /** Bytes, where the picker tells. */
  size?: number;
  name?: string;
  /** MIME type; photos come without one. */
  type?: string;
}

export type PickResult =
  { kind: "picked"; file: PickedFile } | { kind: "cancelled" } | { kind: "failed"; message: string };

/** The dialog shown when the system refuses the picker the right it needs. */
export interface RefusalTexts {
  title: string;
  text: string;
  retry: string;
  close: string;
}

export interface Pickers {
  /** One photo, from the library or taken now. */
  pickPhoto(source: "library" | "camera", refusal: RefusalTexts): Promise<PickResult>;
  /** One document of the given MIME types. */
  pickDocument(types: string[]): Promise<PickResult>;
  /**
   * Whether a photo is still being chosen or taken. The code must then begin anew, and has what was taken for whoever asks
   * for a photo next.
   */
  giveUpPhoto(): Promise<boolean>;
  /** The learner is gone: nobody else gets a photo that was taken before. */
  forgetPhoto(): void;
}

/** What the picker calls a photo that has no name of its own, such as one taken just now. */
export const temporaryName = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/i;
