import { useEffect, useEffectEvent, useRef } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { useCleanUpOnClose } from '../../../../navigation/useCleanUpOnClose';
import { useIsOpen } from '../../../../navigation/useIsOpen';
import { getSanitizedHotelSearchPreferences } from '../../../search/model/getSanitizedHotelSearchPreferences';
import { updateDatesForHotelDetail } from '../actions/changeStay';
import { cleanOngoingPricingRequest } from '../actions/cleanOngoingRequests';
import { loadRoomsPricing } from '../actions/loadRoomsPricing';
import { updateRoomsPricing } from '../actions/updateRoomsPricing';
import { useFocusedBackgroundPageExpirationTimer } from './useFocusedBackgroundPageExpirationTimer';

type FreshPricesOptions = { shouldTrackHdp: boolean; onAsked: () => void };

/** Asks for the prices when the page opens and for every other stay, and again when they have become too old. */
export function useFreshPrices({ shouldTrackHdp, onAsked }: FreshPricesOptions): void {
  const { searchPreferences, pricingId } = hotelDetailStore(
    useShallow((state) => ({ searchPreferences: state.searchPreferences, pricingId: state.pricingId })),
  );
  const loadPricing = (tracksSearch: boolean) => {
    void loadRoomsPricing(tracksSearch);
    onAsked();
  };

  const isOpen = useIsOpen();
  const isFirstRun = useRef(true);
  const price = useEffectEvent(() => {
    if (isFirstRun.current) {
      isFirstRun.current = false;
      loadPricing(shouldTrackHdp);
    } else if (isOpen()) {
      void updateRoomsPricing();
      onAsked();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another stay has another price.
  useEffect(() => price(), [searchPreferences]);
  useCleanUpOnClose(cleanOngoingPricingRequest);

  const renewPrices = (wasCovered: boolean) => {
    const { departureDate, returnDate } = getSanitizedHotelSearchPreferences(searchPreferences);
    if (departureDate && returnDate && departureDate !== searchPreferences.regularDates?.departureDate) {
      // The stay has passed meanwhile. Another one is priced by itself.
      updateDatesForHotelDetail(departureDate, returnDate, searchPreferences.vtSubSource);
    } else {
      // Who comes back from the choice of rooms hasn't searched.
      loadPricing(shouldTrackHdp && !wasCovered);
    }
  };
  // Not the rooms: a lost one leaves the list, and the others are as old as before.
  useFocusedBackgroundPageExpirationTimer(renewPrices, [pricingId]);
}
