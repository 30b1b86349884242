import {
  type Credentials,
  createIdentityProvider,
  type IdentityProvider,
} from '../../../platform/identityProvider';
import { targetBrandAttributesRetriever } from '../../config/targetBrandAttributesRetriever';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { type BetaFeaturesState, betaFeaturesStore } from '../../services/betaFeatures/betaFeaturesStore';
import { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';
import {
  getAuth0AuthorizeAdditionalParameters,
  getAuth0RefreshAdditionalParameters,
} from './auth0Parameters';
import { Auth0Screen } from './auth0Vocabulary';

const isQaEnvironment = (state: BetaFeaturesState) =>
  getValueForBetaFeatureKey(BetaFeatureKey.QaEnv, { getState: () => state });

/** The client of the identity provider. */
export class Auth0Service {
  private static instance: Auth0Service | undefined;

  /** The QA switch changes the tenant, so it brings a new instance. Ask again instead of keeping one. */
  static getInstance(): Auth0Service {
    if (!Auth0Service.instance) {
      betaFeaturesStore.subscribe((state, previous) => {
        if (isQaEnvironment(state) !== isQaEnvironment(previous)) {
          Auth0Service.instance = Auth0Service.createInstance();
        }
      });
      Auth0Service.instance = Auth0Service.createInstance();
    }
    return Auth0Service.instance;
  }

  static createInstance(): Auth0Service {
    const { qa, prod } = targetBrandAttributesRetriever.getAuth0EnvAttributes();
    return new Auth0Service(
      createIdentityProvider(getValueForBetaFeatureKey(BetaFeatureKey.QaEnv) ? qa : prod),
      getAuth0AuthorizeAdditionalParameters,
      getAuth0RefreshAdditionalParameters,
    );
  }

  private readonly refreshParameters: ReturnType<typeof getAuth0RefreshAdditionalParameters>;

  constructor(
    private readonly provider: IdentityProvider,
    private readonly getAuthorizeParameters: typeof getAuth0AuthorizeAdditionalParameters,
    getRefreshParameters: typeof getAuth0RefreshAdditionalParameters,
  ) {
    this.refreshParameters = getRefreshParameters();
  }

  getWebAuth(): IdentityProvider['webAuth'] {
    return this.provider.webAuth;
  }

  getCredentialsManager(): IdentityProvider['credentialsManager'] {
    return this.provider.credentialsManager;
  }

  /** Opens the provider's page. */
  authorize(screenHint: Auth0Screen = Auth0Screen.LogIn): Promise<Credentials> {
    return this.getWebAuth().authorize(this.getAuthorizeParameters(screenHint));
  }

  /** What signs in with a page that came back when nobody waited for it any more, if there is one. */
  resume(): Promise<(() => Promise<Credentials>) | undefined> {
    return this.getWebAuth().resume();
  }

  /** The saved credentials, renewed when they have expired, or when their access token is the refused one. */
  getCredentials(refusedToken?: string): Promise<Credentials> {
    const additionalParameters = JSON.stringify(this.refreshParameters.additionalParameters);
    return this.getCredentialsManager().getCredentials(undefined, 0, { additionalParameters }, refusedToken);
  }

  saveCredentials(credentials: Credentials): Promise<void> {
    return this.getCredentialsManager().saveCredentials(credentials);
  }

  clearCredentials(): Promise<void> {
    return this.getCredentialsManager().clearCredentials();
  }
}
