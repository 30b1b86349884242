import { createCancelSource } from '../../../platform/httpClient';
import type { NetworkingClientCancelToken } from './networkingClientOptions';

export function createCancelToken(defaultReason?: string): NetworkingClientCancelToken {
  const source = createCancelSource();
  return { token: source.token, cancel: (reason = defaultReason) => source.cancel(reason) };
}

/** Knows the newest request of each id: starting another one, or leaving the screen, cancels it. */
export class NetworkingCancelTokenManager {
  private static instance: NetworkingCancelTokenManager | undefined;

  static getInstance(): NetworkingCancelTokenManager {
    NetworkingCancelTokenManager.instance ??= new NetworkingCancelTokenManager();
    return NetworkingCancelTokenManager.instance;
  }

  private readonly requests = new Map<string, NetworkingClientCancelToken>();

  createRequest(id: string): NetworkingClientCancelToken {
    this.cancelRequest(id, `'Network call with id ${id} canceled because of new one being started'`);
    const cancelToken = createCancelToken(`Network call with id ${id} cancelled`);
    this.requests.set(id, cancelToken);
    return cancelToken;
  }

  cancelRequest(id: string, reason?: string): void {
    this.requests.get(id)?.cancel(reason);
    this.deleteRequest(id);
  }

  deleteRequest(id: string): void {
    this.requests.delete(id);
  }
}
