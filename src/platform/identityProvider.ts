import { CredentialsManager } from './credentialsManager';

export type IdentityTenant = { domain: string; clientId: string };

export type Credentials = {
  accessToken: string;
  idToken?: string;
  refreshToken?: string;
  /** Unix seconds. */
  expiresAt?: number;
};

/** The code behind the provider's page is needed only by those who sign in or whose session has expired. */
const loadAuthorization = () => import('./webAuthorization');

/**
 * The provider of the traveller's identity. Failures are told by their message: "cancelled", or what the
 * provider gave as the reason.
 */
export function createIdentityProvider(tenant: IdentityTenant) {
  return {
    webAuth: {
      async authorize(options: { additionalParameters: Readonly<Record<string, string>> }) {
        const { authorize } = await loadAuthorization();
        return authorize(tenant, options.additionalParameters);
      },
      /** For a page that comes back when nobody waits for it any more. */
      async resume() {
        const { resume } = await loadAuthorization();
        return resume(tenant);
      },
    },
    credentialsManager: new CredentialsManager(tenant, async (refreshToken, parameters) => {
      const { renew } = await loadAuthorization();
      return renew(tenant, refreshToken, parameters);
    }),
  };
}

export type IdentityProvider = ReturnType<typeof createIdentityProvider>;
