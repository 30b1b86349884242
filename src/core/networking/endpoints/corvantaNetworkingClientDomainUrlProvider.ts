import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../config/firebaseRemoteConfiguration';
import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../services/betaFeatures/getValueForBetaFeatureKey';
import { NetworkingClientDomains } from './networkingClientDomains';

/** The keys that hold a domain's base URL: production, then QA. */
const domainKeys: Readonly<
  Record<NetworkingClientDomains, readonly [FirebaseRemoteConfigKey, FirebaseRemoteConfigKey]>
> = {
  [NetworkingClientDomains.kestBe]: [Keys.KestBackend, Keys.KestBackendQA],
  [NetworkingClientDomains.mobileBff]: [Keys.MobileBff, Keys.MobileBffQA],
  [NetworkingClientDomains.aviqor]: [Keys.Aviqor, Keys.AviqorQA],
  [NetworkingClientDomains.assets]: [Keys.Assets, Keys.AssetsQA],
  [NetworkingClientDomains.qortiv]: [Keys.Qortiv, Keys.QortivQA],
  [NetworkingClientDomains.postman]: [Keys.Postman, Keys.PostmanQA],
  [NetworkingClientDomains.apiCorvanta]: [Keys.ApiCorvanta, Keys.ApiCorvantaQA],
  [NetworkingClientDomains.staticDB]: [Keys.StaticDB, Keys.StaticDBQA],
  [NetworkingClientDomains.localHost]: [Keys.LocalHost, Keys.LocalHostQA],
  [NetworkingClientDomains.tourPlanner]: [Keys.TourPlanner, Keys.TourPlannerQA],
  [NetworkingClientDomains.hostRove]: [Keys.Hostrove, Keys.HostroveQA],
  [NetworkingClientDomains.consentHub]: [Keys.ConsentHub, Keys.ConsentHubQA],
  [NetworkingClientDomains.shopping]: [Keys.Shopping, Keys.ShoppingQA],
  [NetworkingClientDomains.lumeo]: [Keys.Lumeo, Keys.LumeoQA],
};

export class CorvantaNetworkingClientDomainUrlProvider {
  constructor(
    private readonly getBetaFeature: (key: BetaFeatureKey) => boolean | undefined,
    private readonly remoteConfiguration: Pick<
      FirebaseRemoteConfiguration,
      'getConfigurationAsString'
    > = firebaseRemoteConfiguration,
  ) {}

  /** The domain's base URL. The QA switch and new remote values count from the next call on. */
  get(domain: NetworkingClientDomains): string {
    const isQa = this.getBetaFeature(BetaFeatureKey.QaEnv) ?? false;
    return this.remoteConfiguration.getConfigurationAsString(this.getFirebaseRemoteConfigKey(domain, isQa));
  }

  getFirebaseRemoteConfigKey(domain: NetworkingClientDomains, isQa: boolean): FirebaseRemoteConfigKey {
    const [production, qa] = domainKeys[domain];
    return isQa ? qa : production;
  }
}

export const corvantaNetworkingClientDomainUrlProvider = new CorvantaNetworkingClientDomainUrlProvider(
  getValueForBetaFeatureKey,
);
