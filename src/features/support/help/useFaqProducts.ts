import { useMemo } from 'react';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { LanguageEntryReader } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { getProductLinks, readNeedHelpProducts } from './needHelpProducts';
import type { SupportItem } from './supportItem';

function _getFaqProducts(
  configuration: JsonConfiguration,
  extractor: LanguageEntryReader,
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
