import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { navigationService } from '../../../navigation/navigationService';
import { ChipWithIconAndLabelType } from '../../../ui/components/chips/ChipWithIconsAndLabels';
import { useDatePressCallback } from '../../search/form/useDatePressCallback';
import { useNavigationToTravellersPicker } from '../../search/form/useNavigationToTravellersPicker';
import { getSanitizedHotelSearchPreferences } from '../../search/model/getSanitizedHotelSearchPreferences';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../../search/model/searchVocabulary';
import { CalendarAndTravellersHeaderSection } from '../CalendarAndTravellersHeaderSection';
import { setFavouritePreferences } from '../changeFavourites';
import { FavouriteTrackingUpdateTypes, favouriteTrackingHelper } from '../favouriteTrackingHelper';
import { FavouritesHotelsHeader } from './FavouritesHotelsHeader';

type FavouritesHotelsHeaderContainerProps = {
  /** While the hotels are priced. */
  isDisabled: boolean;
  title: string;
  internalCityId: number;
  preferences?: HotelSearchPreferences;
  onDeleteButtonPress: () => void;
};

/** Names the city. Its dates and travellers can be changed here, and its list be deleted. */
export function FavouritesHotelsHeaderContainer({
  isDisabled,
  title,
  internalCityId,
  preferences,
  onDeleteButtonPress,
}: FavouritesHotelsHeaderContainerProps) {
  return (
    <FavouritesHotelsHeader
      title={title}
      disabled={isDisabled}
      onBackButtonPress={() => navigationService.goBack()}
      onDeleteButtonPress={preferences && onDeleteButtonPress}
    >
      {preferences && (
        <Stay internalCityId={internalCityId} preferences={preferences} isDisabled={isDisabled} />
      )}
    </FavouritesHotelsHeader>
  );
}

type StayProps = Pick<FavouritesHotelsHeaderContainerProps, 'internalCityId' | 'isDisabled'> & {
  preferences: HotelSearchPreferences;
};

function Stay({ internalCityId, preferences, isDisabled }: StayProps) {
  const { rooms, datesSelectionType = DatesSelectionType.Calendar } = preferences;
  const searchMask = useMemo(() => getSanitizedHotelSearchPreferences(preferences), [preferences]);
  const { departureDate, returnDate, flexibleDates, travellers = [] } = searchMask;

  const change = (changed: Partial<HotelSearchPreferences>, type: FavouriteTrackingUpdateTypes) => {
    setFavouritePreferences(internalCityId, changed);
    favouriteTrackingHelper.logDetailsUpdate(type);
  };
  const onDatePress = useDatePressCallback(
    SearchProductType.hotel,
    searchMask,
    true,
    (newDeparture, newReturn) =>
      change(
        {
          regularDates: { departureDate: newDeparture, returnDate: newReturn },
          datesSelectionType: DatesSelectionType.Calendar,
        },
        FavouriteTrackingUpdateTypes.Date,
      ),
    (newFlexibleDates) =>
      change(
        { flexibleDates: newFlexibleDates, datesSelectionType: DatesSelectionType.FlexibleDates },
        FavouriteTrackingUpdateTypes.Date,
      ),
  );
  const onTravellersPress = useNavigationToTravellersPicker({
    productType: SearchProductType.hotel,
    travellers: rooms,
    datesSelectionType,
    onUpdateTravellers: (newRooms) => change({ rooms: newRooms }, FavouriteTrackingUpdateTypes.Travellers),
  });

  return (
    <CalendarAndTravellersHeaderSection
      searchProductType={SearchProductType.hotel}
      departureDate={departureDate}
      returnDate={returnDate}
      flexibleDates={flexibleDates}
      datesSelectionType={datesSelectionType}
      isRoundTrip={Boolean(returnDate)}
      travellers={travellers}
      chipsType={isDisabled ? ChipWithIconAndLabelType.disabled : ChipWithIconAndLabelType.primary}
      disabled={isDisabled}
      calendarChipStyle={styles.dates}
      onDatePress={onDatePress}
      onTravellersPress={onTravellersPress}
    />
  );
}

// The row breaks before anything is cut.
const styles = StyleSheet.create({ dates: { maxWidth: '100%' } });
