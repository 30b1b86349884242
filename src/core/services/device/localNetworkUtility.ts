import { networkState } from '../../../platform/networkState';

/** Stands for an address that the device doesn't tell. */
const UNKNOWN_IP_ADDRESS = '0.0.0.0';

type ConnectionListener = { onOnline: () => void; onOffline: () => void };

/** A connection counts as one, whether or not the internet answers through it. */
export class LocalNetworkUtility {
  constructor(private readonly network = networkState) {}

  /**
   * Tells of every gain and loss of the connection. A listener is taken to begin online: when the device is
   * offline at that moment, it is told at once. Returns a function that ends the subscription.
   */
  subscribe(listener: ConnectionListener): () => void {
    let wasConnected = true;
    const onState = (isConnected: boolean) => {
      if (isConnected === wasConnected) {
        return;
      }
      wasConnected = isConnected;
      if (isConnected) {
        listener.onOnline();
      } else {
        listener.onOffline();
      }
    };
    const unsubscribe = this.network.subscribe(onState);
    onState(this.network.isConnected());
    return unsubscribe;
  }

  hasNetworkConnection(): boolean {
    return this.network.isConnected();
  }

  async getIPAddress(): Promise<string> {
    return (await this.network.getIPAddress()) ?? UNKNOWN_IP_ADDRESS;
  }
}

export const localNetworkUtility = new LocalNetworkUtility();
