import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { DurationFormatter } from '../../../ui/utilities/durationFormatter';

const durations = new DurationFormatter();
const pad = (part: number) => String(part).padStart(2, '0');

/** "2d:05h:09m" */
export function describeCountdown(seconds: number) {
  const { days, hours, minutes } = durations.getRemainingTime(seconds);
  const timerLabel = [
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.days', [days]),
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.hours', [pad(hours)]),
    getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.minutes', [pad(minutes)]),
  ].join(':');
  return { timerLabel, isLessThanTwentyFourHours: days <= 0 };
}
