import { useMemo } from 'react';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { getProductLinks, readNeedHelpProducts } from './needHelpProducts';
import type { SupportItem } from './supportItem';

function _getFaqProducts(
  configuration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>,
  extractor: Pick<JSONConfigDeviceLanguageExtractor, 'getTypedConfigBasedOnDeviceLanguage'>,
  analytics: Pick<typeof supportAnalyticsHelper, 'logFaqCta'>,
): SupportItem[] {
  return getProductLinks(readNeedHelpProducts(configuration, extractor)).map(
    ({ titleKey, icon, action, isAboutEverything, open }) => ({
      title: getLocalizedValueFor(titleKey),
      image: icon,
      applyTintColor: true,
      action: () => {
        if (!isAboutEverything) {
          analytics.logFaqCta(action);
        }
        open();
      },
    }),
  );
}

const getFaqProducts = withDependencies(
  _getFaqProducts,
  ServiceKeys.FirebaseRemoteConfiguration,
  ServiceKeys.ConfigDeviceLanguageExtractor,
  ServiceKeys.SupportAnalyticsHelper,
);

/** The ways to the pages with answers. */
export const useFaqProducts = (): SupportItem[] => useMemo(getFaqProducts, []);
