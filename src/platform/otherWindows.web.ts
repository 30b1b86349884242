const CHANNEL = 'app-windows';

export const otherWindows = {
  tell(message: string): void {
    const channel = new BroadcastChannel(CHANNEL);
    channel.postMessage(message);
    channel.close();
  },

  listen(listener: (message: unknown) => void): () => void {
    const channel = new BroadcastChannel(CHANNEL);
    channel.onmessage = ({ data }) => listener(data);
    return () => channel.close();
  },

  // Only pages of a secure address have locks.
  takeTurns: <T>(work: () => Promise<T>): Promise<T> => navigator.locks?.request(CHANNEL, work) ?? work(),
};
