import NetInfo from '@react-native-community/netinfo';
import type { NetworkState } from './networkState';

// A connection is enough; asking a server on the internet for proof would tell it about every start.
NetInfo.configure({ reachabilityShouldRun: () => false });

// Until the device has answered, a connection is taken for granted.
let isConnected = true;
NetInfo.addEventListener((state) => {
  isConnected = state.isConnected ?? true;
});

async function readAddress(connection?: string): Promise<string | undefined> {
  const { details } = await NetInfo.fetch(connection);
  const address = details && 'ipAddress' in details ? details.ipAddress : undefined;
  return typeof address === 'string' ? address : undefined;
}

export const networkState: NetworkState = {
  isConnected: () => isConnected,

  subscribe: (listener) => NetInfo.addEventListener((state) => listener(state.isConnected ?? true)),

  /** Android tells no address of a mobile connection, but asked for a cable's it gives that of any connection. */
  getIPAddress: async () => (await readAddress()) ?? readAddress('ethernet'),
};
