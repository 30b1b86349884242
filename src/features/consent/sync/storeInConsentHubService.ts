import { networkingClientOptionsFactory } from '../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import type { ConsentDetails } from '../../../core/services/consent/consentVocabulary';
import { ConsentNetworkingClientServiceProvider } from './consentNetworkingClientServiceProvider';
import { getConsentBodyParameters } from './getConsentBodyParameters';

export const ConsentRequestId = { StoreConsents: 'consent-hub_store' } as const;

export type StoreInConsentHubService = (details: ConsentDetails, crmDeviceId?: string) => Promise<void>;

/** Completes when the hub has taken the choice. */
export async function storeInConsentHubService(
  details: ConsentDetails,
  crmDeviceId?: string,
  client: Pick<NetworkingClientWithCache, 'post'> = NetworkingClientWithCacheFactory.make(),
  getOptions: typeof networkingClientOptionsFactory = networkingClientOptionsFactory,
  getBody = getConsentBodyParameters,
): Promise<void> {
  const options = getOptions(ConsentRequestId.StoreConsents);
  const endpoint = ConsentNetworkingClientServiceProvider.StoreConsentsClientService();
  await client.post(endpoint, [], [], options, getBody(details, crmDeviceId));
}
