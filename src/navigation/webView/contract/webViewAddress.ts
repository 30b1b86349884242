import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';

const DEALS_SWITCH = /[?&]ft(?:off)?(?:[=&]|$)/;

/** Appends to the address's query, in front of a fragment. */
export function appendToQuery(address: string, parameters: string): string {
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(address) ?? [];
  return `${page}${page.includes('?') ? '&' : '?'}${parameters}${fragment}`;
}

/** Tells the page whether the brand's deals are on, once. */
export function appendDealsSwitch(address: string, isFeatureFlagEnabled: IsFeatureFlagEnabled): string {
  if (DEALS_SWITCH.test(address.replace(/#.*$/s, ''))) {
    return address;
  }
  const name = isFeatureFlagEnabled(FeatureFlagKey.CorVantaDeals) ? 'ft' : 'ftoff';
  return appendToQuery(address, `${name}=cor-vanta-deals`);
}
