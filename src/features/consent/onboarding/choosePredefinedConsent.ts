import { atomicAction } from '../../../core/di/atomicAction';
import { type ServiceRegistry, withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentTouchpoint, PredefinedConsent } from '../../../core/services/consent/consentVocabulary';
import type { ConsentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import { updateAttributionConsentModeData } from '../attribution/updateAttributionConsentModeData';
import type { GetAdaptedGivenConsent } from '../choice/getAdaptedGivenConsent';
import type { HandleAppTrackingTransparency } from '../choice/handleAppTrackingTransparency';
import type { MakeConsentDetails } from '../choice/makeConsentDetails';
import type { StoreConsent } from '../choice/storeConsent';
import type { UpdateAttributionState } from '../choice/updateAttributionState';
import { getAllGivenConsentDetails } from '../givenConsentDetails';

type Choice = typeof PredefinedConsent.All | typeof PredefinedConsent.NecessaryOnly;
type ChoosePredefinedConsent = (choice: Choice) => Promise<boolean | undefined>;

/**
 * Accepts all categories, or only the necessary one, and leaves the screen. Without details that could be stored
 * nothing happens, and the answer is false: attribution must not start on a choice that nobody remembers.
 */
export const _choosePredefinedConsent = async function choosePredefinedConsent(
  analyticsHelper: Pick<ConsentAnalyticsHelper, 'onboardingElementClicked'>,
  getAdaptedGivenConsent: GetAdaptedGivenConsent,
  makeConsentDetails: MakeConsentDetails,
  updateAttributionState: UpdateAttributionState,
  storeConsent: StoreConsent,
  handleAppTrackingTransparency: HandleAppTrackingTransparency,
  navigation: Pick<ServiceRegistry['NavigationService'], 'goBack'>,
  choice: Choice,
): Promise<boolean> {
  const consents = getAdaptedGivenConsent(getAllGivenConsentDetails() ?? [], choice);
  const details = consents?.length && (await makeConsentDetails(consents, ConsentTouchpoint.Onboarding));
  if (!details) {
    return false;
  }
  const isAllAccepted = choice === PredefinedConsent.All;
  // What the service sends at its start already follows the choice.
  updateAttributionConsentModeData(details.consents);
  await updateAttributionState(isAllAccepted);
  await storeConsent(details);
  analyticsHelper.onboardingElementClicked(choice);
  if (isAllAccepted) {
    await handleAppTrackingTransparency();
  }
  navigation.goBack();
  return true;
};

export const choosePredefinedConsent: ChoosePredefinedConsent = withDependencies(
  atomicAction(_choosePredefinedConsent),
  ServiceKeys.ConsentAnalyticsHelper,
  ServiceKeys.GetAdaptedGivenConsent,
  ServiceKeys.MakeConsentDetails,
  ServiceKeys.UpdateAttributionState,
  ServiceKeys.StoreConsent,
  ServiceKeys.HandleAppTrackingTransparency,
  ServiceKeys.NavigationService,
);
