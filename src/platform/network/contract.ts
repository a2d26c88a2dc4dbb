export interface NetworkState {
  /** The type of the connection, such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  isConnected: boolean;
}

export interface Network {
  /** Whether the connection can be lost and return without an event, as on phones. */
  hasUnseenOutages: boolean;
  getState(): Promise<NetworkState>;
  subscribe(listener: (state: NetworkState) => void): () => void;
}
