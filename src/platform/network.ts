export type Connection = { type: string; isConnected: boolean; ipAddress?: string };

export type Network = {
  current(): Promise<Connection>;
  /** Reports whether the device is connected, soon after the call and on each change; returns the way to stop. */
  subscribe(onChange: (isConnected: boolean) => void): () => void;
};

export declare const network: Network;
