export type NetworkState = {
  isConnected(): boolean;
  /** Tells of every change; returns a function that ends it. */
  subscribe(listener: (isConnected: boolean) => void): () => void;
  getIPAddress(): Promise<string | undefined>;
};

export const networkState: NetworkState = {
  isConnected: () => globalThis.navigator?.onLine ?? true,

  subscribe(listener) {
    const onOnline = () => listener(true);
    const onOffline = () => listener(false);
    globalThis.addEventListener?.('online', onOnline);
    globalThis.addEventListener?.('offline', onOffline);
    return () => {
      globalThis.removeEventListener?.('online', onOnline);
      globalThis.removeEventListener?.('offline', onOffline);
    };
  },

  // A page isn't told the address.
  getIPAddress: async () => undefined,
};
