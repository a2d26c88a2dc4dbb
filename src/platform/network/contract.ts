export interface NetworkState {
  /** The type of the connection, such as "wifi", "cellular", "none" or "unknown". */
  type: string;
  isConnected: boolean;
}

export interface Network {
  getState(): Promise<NetworkState>;
  subscribe(listener: (state: NetworkState) => void): () => void;
}
