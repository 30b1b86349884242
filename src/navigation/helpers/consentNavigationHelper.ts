import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { ConsentManagementEntryPoints } from '../../features/consent/consentManagementEntryPoints';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** Opens the screens on which travellers decide what the app may send. */
export class ConsentNavigationHelper {
  static readonly CONSENT_ONBOARDING_SCREEN = 'ConsentOnboardingScreen';
  static readonly CONSENT_MANAGEMENT_SCREEN = 'ConsentManagementScreen';

  static navigateToConsentOnboarding(onClose: () => void): void {
    navigation().navigate(ConsentNavigationHelper.CONSENT_ONBOARDING_SCREEN, { onClose });
  }

  static navigateToConsentManagement(
    entryPoint: ConsentManagementEntryPoints = ConsentManagementEntryPoints.Onboarding,
    onClose?: () => void,
  ): void {
    navigation().navigate(ConsentNavigationHelper.CONSENT_MANAGEMENT_SCREEN, { entryPoint, onClose });
  }
}
