/** Information from the app store about the installation. */
export interface Referrer {
  /** Resolves to the referrer text. Rejects with an error that has a `code` if the store doesn't respond. */
  read(): Promise<string>;
}
