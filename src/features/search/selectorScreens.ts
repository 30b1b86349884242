import { lazyScreen } from '../../navigation/lazyScreen';

export const TravellersPicker = lazyScreen(() => import('./pickers/travellers/TravellersPickerScreen'));
export const TravellersRoomsPicker = lazyScreen(
  () => import('./pickers/travellers/TravellersRoomsPickerScreen'),
);
export const OriginDestinationPicker = lazyScreen(() => import('./places/OriginDestinationPickerScreen'));
export const DatesSelection = lazyScreen(() => import('./pickers/dates/SearchDatesSelectionScreen'));

/** Fetches the pickers while the traveller looks at the form, so that a tap opens them at once. */
export async function preloadSelectorScreens(): Promise<void> {
  const screens = [TravellersPicker, TravellersRoomsPicker, OriginDestinationPicker, DatesSelection];
  // A screen that can't be fetched now is fetched when it is opened.
  await Promise.allSettled(screens.map((screen) => screen.preload()));
}
