/** The system's links. Whether an address may leave the app is decided before `open` is called. */
export interface Links {
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The link that started the app, if one did. */
  getLaunchUrl(): Promise<string | null>;
  /** Links opened while the app runs. Returns the way to unsubscribe. */
  subscribe(listener: (url: string) => void): () => void;
}
