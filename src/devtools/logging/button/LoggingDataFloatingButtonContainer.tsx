import { useEffect, useState } from 'react';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { useBetaToggle } from '../../../core/services/betaFeatures/useBetaToggle';
import { DevScreenNavigationHelper } from '../../devScreenNavigationHelper';
import { loggingDataStore } from '../loggingDataStore';
import { LoggingDataFloatingButton } from './LoggingDataFloatingButton';

/** While one of them is open the button is of no use. The filters only open over the log. */
const LOG_SCREENS: readonly string[] = [
  DevScreenNavigationHelper.LOGGING_SCREEN_NAME,
  DevScreenNavigationHelper.LOGGING_SCREEN_EXPANDED_NAME,
];

/** Comes and goes with the next change of the screen. */
export default function LoggingDataFloatingButtonContainer() {
  const isOn = useBetaToggle(BetaFeatureKey.ShowLoggingTool);
  const hasError = loggingDataStore((state) => state.hasError);
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    const { navigationRef } = diContainer.get(ServiceKeys.NavigationService);
    return navigationRef.current?.addListener('state', ({ data }) => {
      const isLogOpen = data.state?.routes.some(({ name }) => LOG_SCREENS.includes(name));
      setIsVisible(isOn && !isLogOpen);
    });
  }, [isOn]);

  return isVisible ? (
    <LoggingDataFloatingButton
      hasError={hasError}
      onPress={() => DevScreenNavigationHelper.navigateToLoggingScreen()}
    />
  ) : null;
}
