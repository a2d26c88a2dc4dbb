/** Information from the app store about the installation. */
export interface Referrer {
  /**
   * Resolves to the `referrer` parameter of the app store's link through which the app was installed. Rejects
   * with an error that has a `code` if the app store doesn't respond.
   */
  read(): Promise<string>;
}
