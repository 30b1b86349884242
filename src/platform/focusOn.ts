import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Leads the traveller's screen reader there. Nothing else has a focus on phones, but the texts that are typed. */
export function focusOn(element: HostInstance | null): void {
  if (element) {
    AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
  }
}
