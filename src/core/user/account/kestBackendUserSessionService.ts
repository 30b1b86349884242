import { isRecord } from '../../isRecord';
import { NetworkingClientErrorCodes } from '../../networking/client/networkingClientErrorCodes';
import type { NetworkingClientOptionsBuilder } from '../../networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../networking/client/networkingClientWithCache';
import type { EncryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { type AccountRecord, readAccountRecord } from './accountRecord';
import { readAccountReply } from './readAccountReply';
import { UserNetworkingClientServiceProvider } from './userNetworkingClientServiceProvider';

const statusOf = (failure: unknown): number =>
  isRecord(failure) && typeof failure.status === 'number'
    ? failure.status
    : NetworkingClientErrorCodes.Unknown;

/** The signed-in traveller's account. Every failure is a bare status: the reply's, or a code of the client. */
export class KestBackendUserSessionService {
  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'get' | 'delete'>,
    private readonly optionsBuilder: NetworkingClientOptionsBuilder,
    private readonly tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  ) {}

  async getUserInformation(): Promise<AccountRecord> {
    const body = await this.call((options) =>
      this.client.get(UserNetworkingClientServiceProvider.UserInformation(), [], [], options),
    );
    return readAccountRecord(body) ?? Promise.reject(NetworkingClientErrorCodes.ResponseNotValid);
  }

  async deleteAccount(): Promise<true> {
    const body = await this.call((options) =>
      this.client.delete(UserNetworkingClientServiceProvider.DeleteAccount(), [], options),
    );
    readAccountReply(body);
    return true;
  }

  private async call(
    send: (options: ReturnType<NetworkingClientOptionsBuilder['build']>) => Promise<unknown>,
  ): Promise<unknown> {
    try {
      const token = await this.tokenProvider.get();
      return await send(this.optionsBuilder.build(false, false, false, token));
    } catch (failure) {
      return Promise.reject(statusOf(failure));
    }
  }
}
