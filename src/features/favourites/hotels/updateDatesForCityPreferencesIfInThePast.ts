import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { setFavouritePreferences } from '../changeFavourites';
import type { areDatesForCityPreferencesInThePast } from '../favouriteQueries';

/** Hotels can't be priced for days that are over: from tonight until tomorrow takes their place. */
export const updateDatesForCityPreferencesIfInThePast: (internalCityId: number) => void = withDependencies(
  atomicAction(function updateDatesForCityPreferencesIfInThePast(
    areInThePast: typeof areDatesForCityPreferencesInThePast,
    dates: Pick<UnixDateGenerator, 'getNoon' | 'addDays'>,
    setPreferences: typeof setFavouritePreferences,
    internalCityId: number,
  ): void {
    if (areInThePast(internalCityId)) {
      const departureDate = dates.getNoon();
      setPreferences(internalCityId, {
        regularDates: { departureDate, returnDate: dates.addDays(departureDate, 1) },
      });
    }
  }),
  ServiceKeys.AreDatesForCityPreferencesInThePast,
  ServiceKeys.UnixDateGenerator,
  ServiceKeys.SetFavouritePreferences,
);
