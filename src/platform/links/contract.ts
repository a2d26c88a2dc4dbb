/** Links to and from other apps. Callers of `open` must check first whether the URL may be opened outside this app. */
export interface Links {
  /** Rejects if no app can open the URL. On Android, this can't be checked before the call. */
  open(url: string): Promise<void>;
  getLaunchUrl(): Promise<string | null>;
  /** Calls the listener for each link that is opened while the app is running. */
  subscribe(listener: (url: string) => void): () => void;
}
