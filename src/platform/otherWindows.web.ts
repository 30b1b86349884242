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
};
