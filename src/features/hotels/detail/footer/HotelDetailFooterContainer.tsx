import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { type HotelDetailState, hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { hotelDetailNavigationHelper } from '../../../../navigation/helpers/hotelDetailNavigationHelper';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { BottomBar } from '../../../../ui/components/layout/BottomBar';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getSanitizedHotelSearchPreferences } from '../../../search/model/getSanitizedHotelSearchPreferences';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import type { HotelRoutes } from '../../routes';
import { updateDatesForHotelDetail } from '../actions/changeStay';
import { loadHotelAgain } from '../actions/loadHotelAgain';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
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
import { useRegularDatePressCallback } from '../page/useRegularDatePressCallback';
import { getCheapestRoomPrice } from '../rules/roomPrices';
import {
  HotelDetailEventActions as Actions,
  HotelDetailScreenNames,
  HotelDetailEventLabels as Labels,
} from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';
import { HotelDetailFooterText } from './HotelDetailFooterText';
import { useFreshPrices } from './useFreshPrices';

const soldOutTracking: ModalTracking = {
  appScreenName: HotelDetailScreenNames.HotelDetail,
  eventAction: Actions.SoldOut,
  primaryCtaEventLabel: Labels.ChangeDates,
  secondaryCtaEventLabel: Labels.BackToResults,
  dismissEventLabel: Labels.Close,
};
const errorTracking: ModalTracking = {
  ...soldOutTracking,
  eventAction: Actions.HotelError,
  primaryCtaEventLabel: Labels.Close,
};

const selectPricing = ({ rooms, hotelDetail, searchPreferences, pricingId }: HotelDetailState) => ({
  rooms,
  fallbackPrice: hotelDetail.data?.staticData.fallbackPrice ?? '',
  searchPreferences,
  pricingId,
});

/** The price of the hotel and the way to its rooms. */
export function HotelDetailFooterContainer() {
  const { params } = useRoute<RouteProp<HotelRoutes, 'HotelDetail'>>();
  const { rooms, fallbackPrice, searchPreferences, pricingId } = hotelDetailStore(useShallow(selectPricing));
  const isPriceOfStay = useIsPriceOfStay(pricingId, searchPreferences);

  const searchMask = useMemo(
    () => getSanitizedHotelSearchPreferences(searchPreferences),
    [searchPreferences],
  );
  const openDatesPicker = useRegularDatePressCallback(
    SearchProductType.hotel,
    searchMask,
    true,
    (departureDate, returnDate) => {
      if (departureDate && returnDate) {
        updateDatesForHotelDetail(departureDate, returnDate, TrackingSubsources.HotelDetailModalHotel);
      }
    },
  );

  const soldOut = useHotelDetailSoldOutModal(soldOutTracking, openDatesPicker);
  const failure = useHotelDetailGenericErrorModal(() => loadHotelAgain(params.shouldTrackHdp), errorTracking);

  useFreshPrices({
    shouldTrackHdp: params.shouldTrackHdp,
    onAsked: soldOut.resetSoldOutFooter,
  });

  const showLostHotel = useEffectEvent(soldOut.showSoldOutModal);
  useEffect(() => {
    if (rooms.error === HotelDetailRoomPricingError.ForceSoldOut) {
      showLostHotel();
    }
  }, [rooms.error]);

  const isSoldOut =
    rooms.error === HotelDetailRoomPricingError.SoldOut ||
    rooms.error === HotelDetailRoomPricingError.ForceSoldOut ||
    (!rooms.hasError() && rooms.data?.rooms.length === 0);

  const onPress = () => {
    const tracking = hotelDetailTrackingHelper();
    tracking.logDetailContinueClicked();
    if (soldOut.soldOutFooter) {
      tracking.logDetailScreenCtaClicked(Actions.SoldOutFooter, Labels.ChangeDates);
      openDatesPicker();
    } else if (isSoldOut) {
      tracking.logDetailScreenCtaClicked(Actions.SoldOutFooter);
      soldOut.showSoldOutModal();
    } else if (rooms.hasError()) {
      tracking.logDetailScreenCtaClicked(Actions.SoldOutFooter);
      failure.showGenericErrorModal();
    } else {
      hotelDetailNavigationHelper().navigateToChooseRoomScreen();
    }
  };

  return (
    <>
      <HotelDetailFooter
        // Before the first question is asked, there is no answer either.
        isLoading={rooms.isLoading || (!rooms.hasData() && !rooms.hasError())}
        soldOut={soldOut.soldOutFooter}
        price={isPriceOfStay ? getCheapestRoomPrice(fallbackPrice, rooms.data) : undefined}
        roomsCount={searchPreferences.rooms.length}
        onPress={onPress}
      />
      <HotelDetailSoldOutModal
        isVisible={soldOut.soldOutModalVisible}
        type={HotelDetailSoldOutModalType.Hotel}
        onPrimaryCta={soldOut.onPrimaryCtaPress}
        onSecondaryCta={soldOut.onSecondaryCtaPress}
        onDismiss={soldOut.onSoldOutModalDismiss}
      />
      <HotelDetailGenericErrorModal
        visible={failure.genericErrorModalVisible}
        secondaryCtaType={HotelDetailGenericErrorModalSecondaryCtaType.Back}
        onPrimaryCta={failure.onGenericErrorPrimaryCta}
        onSecondaryCta={failure.onGenericErrorSecondaryCta}
        onDismiss={failure.onGenericErrorDismiss}
      />
    </>
  );
}

/** The known price is that of the stay of its pricing. After a change of dates that can't be priced there is none. */
function useIsPriceOfStay(pricingId: string | undefined, stay: HotelDetailState['searchPreferences']) {
  const [priced, setPriced] = useState({ pricingId, stay });
  if (priced.pricingId !== pricingId) {
    setPriced({ pricingId, stay });
  }
  return priced.stay === stay;
}

type HotelDetailFooterProps = {
  isLoading: boolean;
  soldOut: boolean;
  price?: string;
  roomsCount: number;
  onPress: () => void;
};

function HotelDetailFooter({ isLoading, soldOut, price, roomsCount, onPress }: HotelDetailFooterProps) {
  return (
    <BottomBar style={styles.bar}>
      <View style={styles.text}>
        {isLoading ? (
          <Skeleton testID="HotelDetailFooterSkeleton">
            <SkeletonBar width="100%" height={40} />
          </Skeleton>
        ) : (
          <HotelDetailFooterText soldOut={soldOut} price={price} roomsCount={roomsCount} />
        )}
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor(
          soldOut ? 'mobile_app.hdp.detail.change_dates' : 'mobile_app.hdp.detail.choose_room',
        )}
        loading={isLoading}
        containerStyle={styles.button}
        testID={isLoading ? 'ChooseRoomCtaLoading' : 'ChooseRoomCta'}
        onPress={onPress}
      />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
  },
  text: { flex: 1 },
  button: { minWidth: 144, maxWidth: '50%' },
});
