import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useShallow } from 'zustand/react/shallow';
import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { type HotelDetailState, hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import { GalleryNavigationHelper } from '../../../../navigation/helpers/galleryNavigationHelper';
import { hotelDetailNavigationHelper } from '../../../../navigation/helpers/hotelDetailNavigationHelper';
import { useCleanUpOnClose } from '../../../../navigation/useCleanUpOnClose';
import { useIsOpen } from '../../../../navigation/useIsOpen';
import { buildGalleryImages } from '../../../gallery/buildGalleryImages';
import { useNavigationToTravellersPicker } from '../../../search/form/useNavigationToTravellersPicker';
import { getSanitizedHotelSearchPreferences } from '../../../search/model/getSanitizedHotelSearchPreferences';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import type { HotelDetailData } from '../../hotelDetailRecords';
import type { HotelRoutes } from '../../routes';
import { updateDatesForHotelDetail, updateRoomsForHotelDetail } from '../actions/changeStay';
import { cleanOngoingAccommodationRequest } from '../actions/cleanOngoingRequests';
import { loadHotelDynamicData, resetHotelDetailResource } from '../actions/hotelDynamicData';
import { loadHotelAgain } from '../actions/loadHotelAgain';
import { showHotelDetailTrustYouReviewsWebView } from '../actions/showHotelReviews';
import {
  HotelDetailGenericErrorModal,
  HotelDetailGenericErrorModalSecondaryCtaType,
} from '../modals/HotelDetailGenericErrorModal';
import { type ModalTracking, useHotelDetailGenericErrorModal } from '../modals/useHotelDetailModals';
import { HotelDetailDynamicInfoComponent } from '../sections/HotelDetailDynamicInfoComponent';
import { getHotelDetailModalScreenTrackingProps } from '../tracking/getHotelDetailModalScreenTrackingProps';
import {
  HotelDetailEventActions as Actions,
  HotelDetailScreenNames,
  HotelDetailEventLabels as Labels,
} from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';
import { HotelDetailAnimatedHeader } from './HotelDetailAnimatedHeader';
import { HotelDetailMainInfoComponent } from './HotelDetailMainInfoComponent';
import { useHotelFavourite } from './useHotelFavourite';
import { useRegularDatePressCallback } from './useRegularDatePressCallback';

const errorTracking: ModalTracking = {
  appScreenName: HotelDetailScreenNames.HotelDetail,
  eventAction: Actions.HotelError,
  primaryCtaEventLabel: Labels.Retry,
  secondaryCtaEventLabel: Labels.BackToResults,
  dismissEventLabel: Labels.Close,
};

const selectContent = ({ hotelDetail, searchPreferences }: HotelDetailState) => ({
  hotelDetail,
  searchPreferences,
});

/** Everything above the price. Its photos and facts come from two sources, one of which is still loading. */
export function HotelDetailContentContainer() {
  const { params } = useRoute<RouteProp<HotelRoutes, 'HotelDetail'>>();
  const { hotelDetail, searchPreferences } = hotelDetailStore(useShallow(selectContent));
  useCleanUpOnClose(() => {
    cleanOngoingAccommodationRequest();
    resetHotelDetailResource();
  });

  const isOpen = useIsOpen();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another stay, or other travellers, are another question.
  useEffect(() => {
    if (isOpen()) {
      void loadHotelDynamicData();
    }
  }, [searchPreferences, isOpen]);

  const loadAgain = () => loadHotelAgain(params.shouldTrackHdp);
  const { showGenericErrorModal, ...modal } = useHotelDetailGenericErrorModal(loadAgain, errorTracking);
  const showError = useEffectEvent(showGenericErrorModal);
  useEffect(() => {
    if (hotelDetail.error) {
      showError();
    }
  }, [hotelDetail.error]);

  return (
    <>
      {hotelDetail.data && (
        <HotelDetailContent
          // The page of another hotel may lie below: its place and its photo are of no use to this one.
          key={hotelDetail.data.staticData.id}
          {...hotelDetail.data}
          hotelDetail={hotelDetail}
          searchPreferences={searchPreferences}
          onRetryPress={loadAgain}
        />
      )}
      <HotelDetailGenericErrorModal
        visible={modal.genericErrorModalVisible}
        secondaryCtaType={HotelDetailGenericErrorModalSecondaryCtaType.Back}
        onPrimaryCta={modal.onGenericErrorPrimaryCta}
        onSecondaryCta={modal.onGenericErrorSecondaryCta}
        onDismiss={modal.onGenericErrorDismiss}
      />
    </>
  );
}

type ContentProps = HotelDetailData &
  Pick<HotelDetailState, 'hotelDetail' | 'searchPreferences'> & { onRetryPress: () => void };

function HotelDetailContent({
  staticData,
  dynamicData,
  hotelDetail,
  searchPreferences,
  onRetryPress,
}: ContentProps) {
  const scrollY = useSharedValue(0);
  const bannerHeight = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const searchMask = useMemo(
    () => getSanitizedHotelSearchPreferences(searchPreferences),
    [searchPreferences],
  );
  const favourite = useHotelFavourite(staticData.id);

  const onDatePress = useRegularDatePressCallback(
    SearchProductType.hotel,
    searchMask,
    true,
    (departureDate, returnDate) => {
      if (departureDate && returnDate) {
        updateDatesForHotelDetail(departureDate, returnDate, TrackingSubsources.HotelDetailHotel);
      }
    },
  );
  const onTravellersPress = useNavigationToTravellersPicker({
    productType: SearchProductType.hotel,
    travellers: searchPreferences.rooms,
    datesSelectionType: searchPreferences.datesSelectionType,
    vtSubSource: TrackingSubsources.HotelDetailHotel,
    onUpdateTravellers: (rooms, vtSubSource = TrackingSubsources.HotelDetailHotel) =>
      updateRoomsForHotelDetail(rooms, vtSubSource),
  });
  const onGalleryPress = () => {
    logCta(Actions.HotelGallery);
    GalleryNavigationHelper.navigateToGalleryScreen(
      buildGalleryImages(dynamicData?.fullGallery),
      staticData.name,
      TargetSizeType.CARD,
      undefined,
      getHotelDetailModalScreenTrackingProps(HotelDetailScreenNames.HotelDetail, Actions.HotelGallery),
    );
  };

  return (
    <>
      <HotelDetailAnimatedHeader
        {...favourite}
        title={staticData.name}
        scrollY={scrollY}
        bannerHeight={bannerHeight}
        isVelamaskHotel={staticData.isVelamaskHotel}
        productId={staticData.id}
      />
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        contentContainerStyle={styles.content}
        testID="HotelDetailContent"
        onScroll={onScroll}
      >
        <HotelDetailMainInfoComponent
          isLoading={hotelDetail.isLoading}
          hotelStaticDetail={staticData}
          hotelDynamicDetail={dynamicData}
          searchPreferences={searchPreferences}
          onDatePress={onDatePress}
          onTravellersPress={onTravellersPress}
          onRatingPress={withCtaLog(Actions.HotelRating, showHotelDetailTrustYouReviewsWebView)}
          onGalleryPress={onGalleryPress}
          onBannerLayout={(height) => bannerHeight.set(height)}
        />
        <HotelDetailDynamicInfoComponent
          resource={hotelDetail}
          onRetryPress={onRetryPress}
          {...onSectionPress}
        />
      </Animated.ScrollView>
    </>
  );
}

const logCta = (action: Actions) => hotelDetailTrackingHelper().logDetailScreenCtaClicked(action);

const withCtaLog = (action: Actions, open: () => void) => () => {
  logCta(action);
  open();
};

const onSectionPress = {
  onAddressPress: withCtaLog(Actions.HotelAddress, () =>
    hotelDetailNavigationHelper().navigateToHotelDetailMapViewScreen(),
  ),
  onGeneralInfoPress: withCtaLog(Actions.HotelDetails, () =>
    hotelDetailNavigationHelper().navigateToHotelDetailGeneralInfoScreen(),
  ),
  onPropertyFacilitiesPress: withCtaLog(Actions.HotelFacilities, () =>
    hotelDetailNavigationHelper().navigateToHotelDetailPropertyFacilitiesScreen(),
  ),
};

const SCROLL_EVENT_INTERVAL = 16;

const styles = StyleSheet.create({
  // The last section scrolls clear of the price.
  content: { paddingBottom: 120 },
});
