export interface Sharing {
  /** Opens the share dialog for a text. Resolves to whether the device supports sharing. */
  share(message: string, title?: string): Promise<boolean>;
}
