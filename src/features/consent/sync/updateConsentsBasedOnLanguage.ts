import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { ConsentState } from '../../../core/stores/consentStore';
import type { StoreConsent } from '../choice/storeConsent';

/** The hub keeps a choice together with the language in which the traveller uses the app. */
export const _updateConsentsBasedOnLanguage = async function updateConsentsBasedOnLanguage(
  store: { getState(): Pick<ConsentState, 'consentDetails'> },
  languageAndCountry: { getLanguage(): string },
  storeConsent: StoreConsent,
): Promise<void> {
  const language = languageAndCountry.getLanguage();
  const { consentDetails } = store.getState();
  if (consentDetails && language && consentDetails.language !== language) {
    await storeConsent({ ...consentDetails, language });
  }
};

export const updateConsentsBasedOnLanguage: () => Promise<void> = withDependencies(
  atomicAction(_updateConsentsBasedOnLanguage),
  ServiceKeys.ConsentStore,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.StoreConsent,
);
