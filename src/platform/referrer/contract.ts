/** What the app store tells about the installation. */
export interface Referrer {
  /** The referrer text; rejects with an error that carries a `code` when the store does not answer. */
  read(): Promise<string>;
}
