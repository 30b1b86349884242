/*
 * Lists the bookable rooms of a hotel and leads the traveller from a press to the checkout. Rooms
 * and the state of the booking come from hotelDetailStore; getRoomSelectionSections turns the
 * rooms into sections, and a card's press goes through book to goToCheckoutWithRoomSelection. The
 * outcome isn't returned to the press: a failure arrives as an error in roomSelection, and an
 * effect answers it with a modal or a way back. Leaving the screen cancels a booking that is still
 * under way.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { SectionList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useShallow } from 'zustand/react/shallow';
import { type HotelDetailState, hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { ListGap } from '../../../../ui/components/lists/ListGap';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { RoomSelection } from '../../hotelDetailRecords';
import { cleanOngoingRoomSelectionRequest } from '../actions/cleanOngoingRequests';
import { goToCheckoutWithRoomSelection } from '../actions/goToCheckoutWithRoomSelection';
import { resetRoomError, retryRoomSelection, setHotelForcedSoldOut } from '../actions/roomSelectionActions';
import { HotelDetailRoomSelectionError } from '../backEnd/hotelDetailRequests';
import { useFocusedBackgroundPageExpirationTimer } from '../footer/useFocusedBackgroundPageExpirationTimer';
import {
  HotelDetailGenericErrorModal,
  HotelDetailGenericErrorModalSecondaryCtaType,
} from '../modals/HotelDetailGenericErrorModal';
import { HotelDetailSoldOutModal, HotelDetailSoldOutModalType } from '../modals/HotelDetailSoldOutModal';
import {
  type ModalTracking,
  useHotelDetailGenericErrorModal,
  useHotelDetailSoldOutModal,
} from '../modals/useHotelDetailModals';
import {
  HotelDetailEventActions as Actions,
  HotelDetailScreenNames,
  HotelDetailEventLabels as Labels,
} from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';
import { ChooseRoomSectionHeader } from './ChooseRoomSectionHeader';
import { RoomCardContainer } from './RoomCardContainer';
import { getRoomSelectionSections } from './roomSections';

/**
 * The two buttons and the dismissal have a label each, so the events tell all three ways out
 * apart.
 */
const soldOutTracking: ModalTracking = {
  appScreenName: HotelDetailScreenNames.RoomSelection,
  eventAction: Actions.RoomNotAvailable,
  primaryCtaEventLabel: Labels.ChangeRoom,
  secondaryCtaEventLabel: Labels.BackToHotelDetails,
  dismissEventLabel: Labels.Close,
};
/**
 * Closing by the button and dismissing share one label here, so these two can't be told apart by
 * it.
 */
const errorTracking: ModalTracking = {
  appScreenName: HotelDetailScreenNames.RoomSelection,
  eventAction: Actions.HotelError,
  primaryCtaEventLabel: Labels.Retry,
  secondaryCtaEventLabel: Labels.Close,
  dismissEventLabel: Labels.Close,
};

/**
 * Builds a new object on every call, which is why it is read through useShallow: the fields are
 * compared one by one, and the screen renders again only when one of them has changed. Without
 * that, each read would look like a change. The searched rooms are reduced to their number for the
 * same reason.
 */
const selectRooms = ({ rooms, roomSelection, searchPreferences }: HotelDetailState) => ({
  rooms: rooms.data?.rooms,
  roomSelection,
  searchedRooms: searchPreferences.rooms.length,
});

/** Fill the screen. The heads and ends of the sections count too. */
const FIRST_ITEMS = 6;

/** The rooms of the hotel, and what happens when one of them can't be booked. */
export function ChooseRoomBodyContainer() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { rooms, roomSelection, searchedRooms } = hotelDetailStore(useShallow(selectRooms));
  // Kept while rooms and count stay the same, so a booking that starts or fails doesn't regroup
  // the list.
  const sections = useMemo(() => getRoomSelectionSections(rooms, searchedRooms), [rooms, searchedRooms]);

  // The empty dependency list makes this once per visit, not once per change of the rooms.
  useEffect(() => {
    const tracking = hotelDetailTrackingHelper();
    tracking.logRoomSelectionScreenShown();
    tracking.logRoomsOptionsShown();
  }, []);
  // Who goes back wants no checkout, also while the screen still slides away.
  useEffect(
    () => navigation.addListener('beforeRemove', () => cleanOngoingRoomSelectionRequest()),
    [navigation],
  );
  // The hotel's page has missed the return, and asks for new prices as soon as it shows.
  useFocusedBackgroundPageExpirationTimer(() => navigation.goBack());

  const soldOut = useHotelDetailSoldOutModal(soldOutTracking);
  const failure = useHotelDetailGenericErrorModal(retryRoomSelection, errorTracking, false);
  // An effect event sees the latest modals and navigation without being a dependency. As a plain
  // function it would belong in the effect's list, be new on every render and make the effect run
  // again for the same error.
  const explain = useEffectEvent((error: unknown) => {
    if (error === HotelDetailRoomSelectionError.SelectionNotAvailable) {
      soldOut.showSoldOutModal();
    } else if (error === HotelDetailRoomSelectionError.NoRoomsAvailable) {
      // No room is left to choose, so a modal here would lead nowhere. The traveller returns to
      // the hotel's page, and the store then marks the hotel as sold out for that page to show.
      navigation.goBack();
      setHotelForcedSoldOut();
    } else {
      failure.showGenericErrorModal();
    }
    // Comes last, once the error has been read. The modals stay open after it, since their
    // visibility is held by their own hooks and not by roomSelection.
    resetRoomError();
  });
  // Also runs on mount, so an error still in the store would be explained on the next visit if it
  // weren't reset.
  useEffect(() => {
    if (roomSelection.hasError()) {
      explain(roomSelection.error);
    }
  }, [roomSelection]);

  const book = (selection: RoomSelection) => {
    hotelDetailTrackingHelper().logRoomSelectionClicked(selection);
    // Not awaited: success leads on to the checkout, and failure comes back through the store to
    // the effect above.
    void goToCheckoutWithRoomSelection(selection);
  };

  // Every card gets the whole roomSelection, so that one booking can block the buttons of the
  // others. renderItem is a new function on each render, which makes the list pass such a change
  // on to its rows without extraData.
  return (
    <>
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => (
          <ChooseRoomSectionHeader type={section.type} roomsSections={sections} />
        )}
        renderItem={({ item }) => (
          <RoomCardContainer room={item} roomSelection={roomSelection} onRoomSelection={book} />
        )}
        ItemSeparatorComponent={ListGap}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        initialNumToRender={FIRST_ITEMS}
        contentContainerStyle={{
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingTop: LayoutDimensions.spacing4x,
          paddingBottom: bottom + LayoutDimensions.spacing4x,
        }}
        testID="ChooseRoomList"
      />
      <HotelDetailSoldOutModal
        isVisible={soldOut.soldOutModalVisible}
        type={HotelDetailSoldOutModalType.Room}
        onPrimaryCta={soldOut.onPrimaryCtaPress}
        onSecondaryCta={soldOut.onSecondaryCtaPress}
        onDismiss={soldOut.onSoldOutModalDismiss}
      />
      <HotelDetailGenericErrorModal
        visible={failure.genericErrorModalVisible}
        secondaryCtaType={HotelDetailGenericErrorModalSecondaryCtaType.Cancel}
        onPrimaryCta={failure.onGenericErrorPrimaryCta}
        onSecondaryCta={failure.onGenericErrorSecondaryCta}
        onDismiss={failure.onGenericErrorDismiss}
      />
    </>
  );
}
