import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { favouritesStore } from '../../core/stores/favouritesStore';
import { TrackingSubsources } from '../../core/stores/trackingSubsources';
import { getLocalizedValueFor } from '../../localization/localize';
import { navigationService } from '../../navigation/navigationService';
import type { RootParamList } from '../../navigation/rootParamList';
import { useInertWhileCovered } from '../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { PreferencesContextProvider } from '../hotels/results/PreferencesContext';
import { HotelTrackingEventAction, useHotel1SDPNavCallback } from '../hotels/results/useHotel1SDPNavCallback';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { DatesSelectionType } from '../search/model/searchVocabulary';
import { removeAllFavouritesForCity, setFavouritePreferences } from './changeFavourites';
import { FavouritesErrorScreen } from './FavouritesErrorScreen';
import { getTotalCountFavourites } from './favouriteQueries';
import { favouriteTrackingHelper } from './favouriteTrackingHelper';
import { FavouritesHotelsDeleteModal } from './hotels/FavouritesHotelsDeleteModal';
import { FavouritesHotelsHeaderContainer } from './hotels/FavouritesHotelsHeaderContainer';
import { FavouritesHotelsList } from './hotels/FavouritesHotelsList';
import { FavouritesHotelsListSkeleton } from './hotels/FavouritesHotelsListSkeleton';
import type { PricedHotels } from './hotels/priceFavouriteHotels';
import { useHotelsPricing } from './hotels/useHotelsPricing';
import { endOfferOfCity, useHotelFavouritePress } from './useHotelFavouritePress';
import { withAnimatedFadeIn } from './withAnimatedFadeIn';

const FadingView = withAnimatedFadeIn(View);

type Props = StackScreenProps<RootParamList, 'FavouritesHotelsScreen'>;

const describeNothingFound = () => ({
  title: getLocalizedValueFor('mobile_app.search.error.no_results'),
  body: getLocalizedValueFor('mobile_app.search.error.no_results.description'),
});

/** The hotels that the traveller keeps in a city, with today's prices. */
export default function FavouritesHotelsScreen({ route }: Props) {
  const { internalCityId, cityName = '' } = route.params;
  const preferences = favouritesStore((state) => state.favouritesPreferences[internalCityId]);
  const { state, priceAgain, ...priced } = useHotelsPricing(internalCityId);
  const [isDeleting, setIsDeleting] = useState(false);
  const screen = useInertWhileCovered();
  useStatusBar(BasicStatusBarStyle.dark);
  useLeaveWhenEmpty(internalCityId);
  useFocusEffect(useCallback(() => endOfferOfCity(internalCityId), [internalCityId]));

  const { hotels } = priced;
  useEffect(() => {
    if (hotels.length > 0) {
      favouriteTrackingHelper.logFavouritesShown(hotels.length, getTotalCountFavourites());
    }
  }, [hotels]);

  return (
    <View ref={screen} style={styles.screen}>
      <FavouritesHotelsHeaderContainer
        isDisabled={state === 'loading'}
        title={cityName}
        internalCityId={internalCityId}
        preferences={preferences}
        onDeleteButtonPress={() => setIsDeleting(true)}
      />
      {state === 'loading' && <FavouritesHotelsListSkeleton />}
      {state === 'failed' && (
        <FavouritesErrorScreen {...(priced.hasFailed ? {} : describeNothingFound())} onPress={priceAgain} />
      )}
      {state === 'loaded' && preferences && (
        <FadingView style={styles.content}>
          <FavouritesHotelsListContainer
            priced={priced}
            internalCityId={internalCityId}
            preferences={preferences}
          />
        </FadingView>
      )}
      <FavouritesHotelsDeleteModal
        isVisible={isDeleting}
        cityName={cityName}
        // The screen closes with the last hotel.
        onConfirm={() => removeAllFavouritesForCity(internalCityId)}
        onCancel={() => setIsDeleting(false)}
      />
    </View>
  );
}

/** Also when the last hotel has gone on a screen above this one. */
function useLeaveWhenEmpty(cityId: number): void {
  const isEmpty = favouritesStore((state) => !(cityId in state.favourites));
  useFocusEffect(
    useCallback(() => {
      if (isEmpty) {
        navigationService.pop();
      }
    }, [isEmpty]),
  );
}

type ListProps = { priced: PricedHotels; internalCityId: number; preferences: HotelSearchPreferences };

function FavouritesHotelsListContainer({ priced, internalCityId, preferences }: ListProps) {
  const city = favouritesStore((state) => state.favourites[internalCityId]);
  const context = useMemo(() => ({ searchPreferences: preferences }), [preferences]);
  const onCardPress = useHotel1SDPNavCallback({
    hotelSearchPreferences: {
      ...preferences,
      vtSubSource: TrackingSubsources.FavouritesHotelSearchResults,
    },
    // These have the dates that the cards show. The kept ones have those of the day on which they were kept.
    products: priced.products,
    travellers: preferences.rooms,
    searchId: priced.searchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardHotel,
    shouldTrackHdp: true,
  });
  const onFavouritePress = useHotelFavouritePress({
    hotels: Object.values(city?.data ?? {}),
    searchPreferences: preferences,
  });
  const onDatesUpdated = useCallback(
    (departureDate: number, returnDate: number) =>
      setFavouritePreferences(internalCityId, {
        regularDates: { departureDate, returnDate },
        datesSelectionType: DatesSelectionType.Calendar,
      }),
    [internalCityId],
  );
  return (
    <PreferencesContextProvider value={context}>
      <FavouritesHotelsList
        hotelCards={priced.hotels}
        onCardPress={onCardPress}
        onFavouritePress={onFavouritePress}
        onDatesUpdated={onDatesUpdated}
      />
    </PreferencesContextProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { flex: 1 },
});
