import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { CorvantaNetworkingClientDomainUrlProvider } from '../../../core/networking/endpoints/corvantaNetworkingClientDomainUrlProvider';
import { NetworkingClientDomains } from '../../../core/networking/endpoints/networkingClientDomains';
import type { BookingIdContact } from '../routes';

type ChatUrlParameters = {
  language: string;
  businessProfileId: string;
  termsUrl: string;
  /** Of the traveller who is signed in. */
  fullName?: string;
  email?: string;
  bookingIdsContacts?: readonly BookingIdContact[];
};

/** The page knows all of the app's ways into the chat by this one name. */
const ENTRY_POINT = 'nhp_app';

export const _chatUrlBuilder = (
  domains: Pick<CorvantaNetworkingClientDomainUrlProvider, 'get'>,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  { language, businessProfileId, termsUrl, fullName, email, bookingIdsContacts = [] }: ChatUrlParameters,
): string => {
  const path = isFeatureFlagEnabled(FeatureFlagKey.ChatV2) ? '/vs' : '/s';
  const query: [string, string][] = [
    ['lang', language],
    ['business_profile_id', businessProfileId],
    ['chat_entry_point', ENTRY_POINT],
    ['termsUrl', termsUrl],
    ['applicationMobile', 'true'],
    ['full_page', 'true'],
  ];
  if (email) {
    query.push(['email', email]);
  }
  if (fullName) {
    query.push(['name', fullName]);
  }
  bookingIdsContacts.forEach(({ bookingId, contactEmail }, index) => {
    query.push([`booking[${index}][email]`, contactEmail ?? ''], [`booking[${index}][id]`, bookingId]);
  });
  const parameters = query.map((pair) => pair.map(encodeURIComponent).join('='));
  return `${domains.get(NetworkingClientDomains.lumeo)}${path}?${parameters.join('&')}`;
};

/** The address of the page on which travellers chat with the customer care. */
export const chatUrlBuilder = withDependencies(
  _chatUrlBuilder,
  ServiceKeys.NetworkingClientDomainUrlProvider,
  ServiceKeys.IsFeatureFlagEnabled,
);
