export interface Sharing {
  /** Offers a text to other apps; tells whether the device could. */
  share(message: string, title?: string): Promise<boolean>;
}
