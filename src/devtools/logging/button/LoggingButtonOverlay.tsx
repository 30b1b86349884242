import { useState } from 'react';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { useBetaToggle } from '../../../core/services/betaFeatures/useBetaToggle';
import { lazyOverlay } from '../../../navigation/lazyScreen';

const LoggingDataFloatingButtonContainer = lazyOverlay(() => import('./LoggingDataFloatingButtonContainer'));

/** Nothing of the button is loaded before the log is switched on. From then on it decides itself when to show. */
export function LoggingButtonOverlay() {
  const isOn = useBetaToggle(BetaFeatureKey.ShowLoggingTool);
  const [wasOn, setWasOn] = useState(isOn);
  if (isOn && !wasOn) {
    setWasOn(true);
  }
  return wasOn ? <LoggingDataFloatingButtonContainer /> : null;
}
