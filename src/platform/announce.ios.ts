import { AccessibilityInfo } from 'react-native';

const REPETITION_MS = 1000;
let last = { text: '', time: 0 };

/** Has VoiceOver say it after what it is saying. Several places of a screen may tell the same. */
export function announce(text: string): void {
  const time = Date.now();
  const isRepeated = text === last.text && time - last.time < REPETITION_MS;
  last = { text, time };
  if (!isRepeated) {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }
}
