import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** How screens come and go: at once for travellers who have asked their device for less motion. */
export function useScreenAnimation(): 'none' | 'default' {
  const [isMotionReduced, setMotionReduced] = useState(false);
  useEffect(() => {
    // Nearly everybody has it off: nothing is drawn again then.
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => isReduced && setMotionReduced(true));
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setMotionReduced);
    return () => subscription.remove();
  }, []);
  return isMotionReduced ? 'none' : 'default';
}
