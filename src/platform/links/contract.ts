/** The system's links. Whether an address may leave the app is decided before `open` is called. */
export interface Links {
  /** Rejects when no app takes it. Android tells nobody beforehand whether one would. */
  open(url: string): Promise<void>;
  /** The link that started the app, if one did. */
  getLaunchUrl(): Promise<string | null>;
  /** Links opened while the app runs. Returns the way to unsubscribe. */
  subscribe(listener: (url: string) => void): () => void;
}
