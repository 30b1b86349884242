import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { UserNetworkingClientServiceProvider as Endpoints } from '../../../core/user/account/userNetworkingClientServiceProvider';
import { type AccountClient, accountClient } from '../accountClient';

/** The addresses of an account beside its primary one. */
export type LinkedEmailAddresses = { linked: readonly string[]; toLink: readonly string[] };

const textsIn = (list: readonly unknown[]) => list.filter((entry) => typeof entry === 'string');

/** The addresses under which the account also finds bookings. Every failure is a bare status. */
export class KestBackendLinkedEmailService {
  constructor(private readonly client: Pick<AccountClient, 'ask'> = accountClient) {}

  async getLinkedEmails(): Promise<LinkedEmailAddresses> {
    const { linked, toLink } = await this.client.ask((client, options) =>
      client.get(Endpoints.LinkedEmailsRetrieve(), [], [], options),
    );
    if (!Array.isArray(linked)) {
      throw NetworkingClientErrorCodes.ResponseNotValid;
    }
    return { linked: textsIn(linked), toLink: Array.isArray(toLink) ? textsIn(toLink) : [] };
  }

  /** The back end sends a message, by which the address is confirmed. */
  async addEmail(email: string): Promise<void> {
    await this.client.ask((client, options) =>
      client.post(Endpoints.LinkedEmailAdd(), [], [], options, { email }),
    );
  }

  async deleteEmail(email: string): Promise<void> {
    await this.client.ask((client, options) =>
      client.post(Endpoints.LinkedEmailDelete(), [], [], options, { email }),
    );
  }

  async resendConfirmationEmail(email: string): Promise<void> {
    await this.client.ask((client, options) =>
      client.post(Endpoints.LinkedEmailResendConfirmation(), [], [], options, { origin: 'APP', email }),
    );
  }
}

export const kestBackendLinkedEmailService = new KestBackendLinkedEmailService();
