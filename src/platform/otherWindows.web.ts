const NAME = 'app-windows';

let channel: BroadcastChannel | undefined;

/** One for both directions: a window doesn't hear what it tells by the channel on which it listens. */
function getChannel(): BroadcastChannel {
  channel ??= new BroadcastChannel(NAME);
  return channel;
}

export const otherWindows = {
  tell: (message: string): void => getChannel().postMessage(message),

  listen(listener: (message: unknown) => void): () => void {
    const hear = ({ data }: MessageEvent<unknown>) => listener(data);
    getChannel().addEventListener('message', hear);
    return () => getChannel().removeEventListener('message', hear);
  },

  // Only pages of a secure address have locks.
  takeTurns: <T>(work: () => Promise<T>): Promise<T> => navigator.locks?.request(NAME, work) ?? work(),
};
