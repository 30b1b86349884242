import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { RunCounter } from '../../../core/runCounter';
import { favouritesStore } from '../../../core/stores/favouritesStore';
import { useNewDayEffect } from '../../../ui/utilities/useNewDayEffect';
import { areDatesForCityPreferencesInThePast, getCountFavouritesForCity } from '../favouriteQueries';
import { getHotelsWithPrices, type PricedHotels } from './priceFavouriteHotels';
import { updateDatesForCityPreferencesIfInThePast } from './updateDatesForCityPreferencesIfInThePast';

type Pricing = PricedHotels & { state: 'loading' | 'loaded' | 'failed' };

const none: PricedHotels = { hotels: [], products: [] };

/** Prices the hotels of a city when the screen opens, and anew for other dates, travellers or hotels. */
export function useHotelsPricing(cityId: number): Pricing & { priceAgain: () => void } {
  const preferences = favouritesStore((state) => state.favouritesPreferences[cityId]);
  const city = favouritesStore((state) => state.favourites[cityId]);
  const [runs] = useState(() => new RunCounter());
  const [pricing, setPricing] = useState<Pricing>({ ...none, state: 'loading' });

  const price = async () => {
    const isCurrent = runs.begin();
    setPricing((last) => ({ ...last, state: 'loading' }));
    const priced = await getHotelsWithPrices(cityId, isCurrent);
    if (!isCurrent()) {
      return;
    }
    if (priced.hotels.length > 0) {
      setPricing({ ...priced, state: 'loaded' });
    } else if (getCountFavouritesForCity(cityId) > 0) {
      setPricing({ ...priced, state: 'failed' });
    }
  };
  /** The days may be over by now, also when the traveller tries again on a screen that was left open. */
  const priceFromToday = () => {
    if (!preferences) {
      return;
    }
    if (areDatesForCityPreferencesInThePast(cityId)) {
      // Which is a change as well, and leads here again.
      updateDatesForCityPreferencesIfInThePast(cityId);
    } else {
      void price();
    }
  };
  const onChange = useEffectEvent(priceFromToday);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search and other hotels have other prices.
  useEffect(() => {
    onChange();
    return () => void runs.begin();
  }, [preferences, city, runs]);

  // The screen may lie in the background, or below another one, until its days have passed.
  const renewPassedDates = useEffectEvent(() => {
    if (preferences) {
      updateDatesForCityPreferencesIfInThePast(cityId);
    }
  });
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => renewPassedDates(), []));
  useNewDayEffect(() => {
    if (navigation.isFocused()) {
      renewPassedDates();
    }
  });

  return { ...pricing, priceAgain: priceFromToday };
}
