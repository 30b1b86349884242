import { useMemo } from 'react';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { DurationFormatter } from '../../../../ui/utilities/durationFormatter';

const HOURS_PER_DAY = 24;
const durationFormatter = new DurationFormatter();

/** "1h 30m"; nothing when the ride's time isn't known. */
export function useTransferDuration(rideMinutes: number | undefined): string | undefined {
  return useMemo(() => {
    if (!rideMinutes) {
      return undefined;
    }
    const { days, hours: hoursOfDay, minutes } = durationFormatter.getRemainingTime(rideMinutes, 'minutes');
    const hours = days * HOURS_PER_DAY + hoursOfDay;
    return [
      hours > 0 && getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.hours', [String(hours)]),
      minutes > 0 &&
        getLocalizedWithPlaceHoldersValueFor('mobile_app.general.duration.minutes', [String(minutes)]),
    ]
      .filter(Boolean)
      .join(' ');
  }, [rideMinutes]);
}
