import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { Resource } from '../../../../core/resource';
import { type HotelDetailState, hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { hotelDetailNavigationHelper } from '../../../../navigation/helpers/hotelDetailNavigationHelper';
import { travellerHelper } from '../../../search/model/travellerHelper';
import type { HotelDetailRoom, RoomSelection } from '../../hotelDetailRecords';
import { getHotelDetailModalScreenTrackingProps } from '../tracking/getHotelDetailModalScreenTrackingProps';
import { HotelDetailEventActions as Actions, HotelDetailScreenNames } from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';
import { openRoomGallery } from './openRoomGallery';
import { RoomCard } from './RoomCard';
import { useRoomChoice } from './useRoomChoice';

type RoomCardContainerProps = {
  room: HotelDetailRoom;
  /** The room that is being booked, this one or another. */
  roomSelection?: Resource<RoomSelection>;
  onRoomSelection: (selection: RoomSelection) => void;
};

const selectStay = ({ hotelDetail, searchPreferences }: HotelDetailState) => ({
  isVelamaskHotel: hotelDetail.data?.staticData.isVelamaskHotel ?? false,
  nights: hotelDetail.data?.staticData.nights ?? 1,
  rooms: searchPreferences.rooms,
});

/** A room with the traveller's choice of board and policy. The choice lives as long as the card. */
export function RoomCardContainer({ room, roomSelection, onRoomSelection }: RoomCardContainerProps) {
  const { isVelamaskHotel, nights, rooms } = hotelDetailStore(useShallow(selectStay));
  const { selection, ...choice } = useRoomChoice(room.mealPlan);
  const { id, images, mealPlan, roomOptions } = room;
  const { name } = roomOptions[0];
  const chosenOption = roomOptions.find((option) => option.mealPlan.rateId === selection.rateId);
  const isBooking = roomSelection?.isLoading ?? false;
  const isThisRoom = roomSelection?.data?.room.id === id;
  // Kept between renders: the sheet of the taxes counts a new record as another showing.
  const taxesModalTrackingProps = useMemo(
    () => getHotelDetailModalScreenTrackingProps(HotelDetailScreenNames.RoomSelection, Actions.TaxFees),
    [],
  );
  return (
    <RoomCard
      {...choice}
      roomName={name}
      images={images}
      isVelamaskHotel={isVelamaskHotel}
      nights={nights}
      numberOfRooms={(chosenOption ?? roomOptions[0]).numberOfRooms}
      travellers={travellerHelper.getTotalNumber(rooms)}
      roomsLeft={room.roomsLeft}
      mainAmenities={room.mainAmenities}
      simpleAmenities={room.simpleAmenities}
      descriptions={room.descriptions}
      mealPlan={mealPlan}
      selection={selection}
      isLoading={isBooking && isThisRoom}
      disabled={isBooking && !isThisRoom}
      taxesModalTrackingProps={taxesModalTrackingProps}
      onCancellationPolicyInfoPress={() => {
        logCta(Actions.CancellationPolicy);
        hotelDetailNavigationHelper().navigateToHotelDetailCancellationPolicyScreen(mealPlan);
      }}
      onGalleryPress={() => {
        logCta(Actions.RoomGallery);
        openRoomGallery(images, name);
      }}
      onShowAmenitiesDetailsPress={() => {
        logCta(Actions.RoomDetails);
        hotelDetailNavigationHelper().navigateToRoomAmenitiesScreen(id);
      }}
      onTaxInfoPress={() => logCta(Actions.TaxFees)}
      onBookThisRoomPress={() => onRoomSelection({ room, mealPlan: selection })}
    />
  );
}

const logCta = (action: Actions) => hotelDetailTrackingHelper().logRoomSelectionScreenCtaClicked(action);
