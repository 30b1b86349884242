import { clock } from './clock';
import { encryptedStorage } from './encryptedStorage';
import type { Credentials, IdentityTenant } from './identityProvider';
import { otherWindows } from './otherWindows';
import { signInAttempt } from './signInAttempt';
import { withinTime } from './withinTime';

const KEY = 'identity_credentials';
/** The app's start is one of those who wait. A renewal that ends later is saved for the next caller. */
const LONGEST_WAIT = 10_000;
/** After that another one may begin. */
const LONGEST_RENEWAL = 60_000;

type Renew = (refreshToken: string, parameters: Readonly<Record<string, string>>) => Promise<Credentials>;
type Stored = { domain: string; credentials: Credentials };

function parse(text: string | null): Stored | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Keeps the identity provider's credentials, encrypted, and renews them when they have expired. */
export class CredentialsManager {
  private renewal: Promise<Credentials> | undefined;
  private clearings = 0;

  constructor(
    private readonly tenant: IdentityTenant,
    private readonly renew: Renew,
  ) {}

  async saveCredentials(credentials: Credentials): Promise<void> {
    const stored: Stored = { domain: this.tenant.domain, credentials };
    await encryptedStorage.setItem(KEY, JSON.stringify(stored));
  }

  async clearCredentials(): Promise<void> {
    this.clearings += 1;
    await signInAttempt.forget();
    await encryptedStorage.removeItem(KEY);
  }

  /**
   * The minimum lifetime is in seconds. An access token that was refused has expired, whatever the phone's clock says.
   * Without credentials of this tenant it fails with "No credentials".
   */
  async getCredentials(
    _scope?: string,
    minimumLifetime = 0,
    parameters: Readonly<Record<string, string>> = {},
    refusedToken?: string,
  ): Promise<Credentials> {
    const isValid = ({ accessToken, expiresAt = Number.POSITIVE_INFINITY }: Credentials) =>
      accessToken !== refusedToken && expiresAt > clock.now() / 1000 + minimumLifetime;
    const renewWhereNeeded = async () => {
      const { clearings } = this;
      const credentials = await this.readCredentials();
      return isValid(credentials) ? credentials : this.renewCredentials(credentials, parameters, clearings);
    };
    const credentials = await this.readCredentials();
    if (isValid(credentials)) {
      return credentials;
    }
    // A refresh token may serve once only, so callers share one renewal, and windows read what another has renewed.
    this.renewal ??= otherWindows
      .takeTurns(() => withinTime(renewWhereNeeded(), LONGEST_RENEWAL))
      .finally(() => {
        this.renewal = undefined;
      });
    return withinTime(this.renewal, LONGEST_WAIT);
  }

  private async readCredentials(): Promise<Credentials> {
    const stored = parse(await encryptedStorage.getItem(KEY));
    if (stored?.domain !== this.tenant.domain) {
      throw new Error('No credentials were found');
    }
    return stored.credentials;
  }

  private async renewCredentials(
    expired: Credentials,
    parameters: Readonly<Record<string, string>>,
    clearings: number,
  ): Promise<Credentials> {
    const { refreshToken, idToken } = expired;
    if (!refreshToken) {
      throw new Error('No credentials to renew the session with');
    }
    if (clearings === this.clearings) {
      // The refresh token may serve once only. A full device can't keep the next one, and its traveller would be signed
      // out: there this fails, and the session waits.
      await this.saveCredentials({ ...expired, expiresAt: 0 });
    }
    const renewed = await this.renew(refreshToken, parameters);
    // Another window may have signed out. Renewed credentials can't be had twice, so an unreadable storage is no reason.
    const stored = await encryptedStorage.getItem(KEY).catch(() => undefined);
    if (stored === null || clearings !== this.clearings) {
      throw new Error('No credentials: they were cleared during the renewal');
    }
    const kept = parse(stored ?? null)?.credentials;
    if (kept && kept.accessToken !== expired.accessToken) {
      // Without the words that sign out: whoever has signed in there stays signed in.
      throw new Error('Another window has saved newer credentials during the renewal');
    }
    const credentials = {
      ...renewed,
      refreshToken: renewed.refreshToken ?? refreshToken,
      idToken: renewed.idToken ?? idToken,
    };
    await this.saveCredentials(credentials);
    return credentials;
  }
}
