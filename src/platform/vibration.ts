import { Vibration } from 'react-native';

/** Shakes the phone. iPhones choose the time themselves. */
export const vibrate = (milliseconds: number): void => Vibration.vibrate(milliseconds);
