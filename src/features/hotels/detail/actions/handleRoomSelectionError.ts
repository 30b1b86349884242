/*
 * Records in the store why a room could not be booked. When the selection is no longer available,
 * the room is also taken out of the offered list, and the error is raised to NoRoomsAvailable if
 * none remain.
 */
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailRoomSelectionError } from '../backEnd/hotelDetailRequests';

export type HandleRoomSelectionError = (error: HotelDetailRoomSelectionError) => void;

export const _handleRoomSelectionError = function handleRoomSelectionError(
  store: Pick<typeof hotelDetailStore, 'getState' | 'setState'>,
  error: HotelDetailRoomSelectionError,
): void {
  const { rooms, roomSelection } = store.getState();
  // Every other error leaves the room list untouched.
  if (error !== HotelDetailRoomSelectionError.SelectionNotAvailable) {
    store.setState({ roomSelection: roomSelection.failure(error) });
    return;
  }
  // Missing rooms count as an empty list. With two rooms offered one remains and the error is
  // kept; with one offered none remains, and NoRoomsAvailable replaces it.
  const left = (rooms.data?.rooms ?? []).filter(({ id }) => id !== roomSelection.data?.room.id);
  store.setState({
    roomSelection: roomSelection.failure(
      left.length > 0 ? error : HotelDetailRoomSelectionError.NoRoomsAvailable,
    ),
    rooms: new Resource({ rooms: left }),
  });
};

/** A room that is gone leaves the list; after any other failure it can be tried again. */
export const handleRoomSelectionError: HandleRoomSelectionError = withDependencies(
  atomicAction(_handleRoomSelectionError),
  ServiceKeys.HotelDetailStore,
);
