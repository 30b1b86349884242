import { failWithStatus } from '../../core/networking/client/networkFailure';
import type { NetworkingClientOptions } from '../../core/networking/client/networkingClientOptions';
import { networkingClientOptionsBuilder } from '../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../core/networking/client/networkingClientWithCache';
import {
  type EncryptedAuthenticationTokenProvider,
  encryptedAuthenticationTokenProvider,
} from '../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { readAccountReply } from '../../core/user/account/readAccountReply';
import { networkingClientWithCache } from '../../core/user/userSession';

type Client = Pick<NetworkingClientWithCache, 'get' | 'post' | 'put'>;

/** Sends the signed-in traveller's requests to the account back end. Every failure is a bare status. */
export class AccountClient {
  constructor(
    private readonly client: Client = networkingClientWithCache,
    private readonly tokenProvider: Pick<
      EncryptedAuthenticationTokenProvider,
      'get'
    > = encryptedAuthenticationTokenProvider,
  ) {}

  /** Gives the reply's `data`. */
  async ask(
    send: (client: Client, options: NetworkingClientOptions) => Promise<unknown>,
  ): Promise<Readonly<Record<string, unknown>>> {
    const token = await this.tokenProvider.get();
    const options = networkingClientOptionsBuilder.build(false, false, false, token);
    return readAccountReply(await send(this.client, options).catch(failWithStatus));
  }
}

export const accountClient = new AccountClient();
