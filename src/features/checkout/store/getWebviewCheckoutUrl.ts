import type { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import type { TargetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import type { attributionStore } from '../../../core/stores/attributionStore';

export const _getWebviewCheckoutUrl = function getWebviewCheckoutUrl(
  brandAttributes: Pick<TargetBrandAttributesRetriever, 'getFlightCartWebViewBaseUrl'>,
  languageExtractor: Pick<JSONConfigDeviceLanguageExtractor, 'getConfigBasedOnDeviceLanguage'>,
  attribution: Pick<typeof attributionStore, 'getState'>,
  hasConsents: HasSpecificConsentsInStore,
  cartId: string,
): string {
  const baseUrl = languageExtractor.getConfigBasedOnDeviceLanguage(
    brandAttributes.getFlightCartWebViewBaseUrl(),
  );
  const url = `${baseUrl}/hdp/checkout/carts/${cartId}`;
  const gclid = attribution.getState().gclidInfo?.gclid;
  if (!gclid || url.includes('gclid') || !hasConsents([ConsentType.Measurement])) {
    return url;
  }
  // It came with a link from outside, and mustn't change anything else of the address.
  return `${url}${url.includes('?') ? '&' : '?'}gclid=${encodeURIComponent(gclid)}`;
};

/** The page on which a cart is paid. */
export const getWebviewCheckoutUrl = withDependencies(
  _getWebviewCheckoutUrl,
  ServiceKeys.TargetBrandAttributesRetriever,
  ServiceKeys.ConfigDeviceLanguageExtractor,
  ServiceKeys.AttributionStore,
  ServiceKeys.HasSpecificConsentsInStore,
);
