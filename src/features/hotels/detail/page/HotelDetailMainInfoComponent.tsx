import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import type { HotelDetailState } from '../../../../core/stores/hotelDetailStore';
import { ChipWithIconAndLabelType } from '../../../../ui/components/chips/ChipWithIconsAndLabels';
import { StarClassification } from '../../../../ui/components/classification/StarClassification';
import { Separator } from '../../../../ui/components/layout/Separator';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { CalendarAndTravellersHeaderSection } from '../../../favourites/CalendarAndTravellersHeaderSection';
import { SearchProductType } from '../../../search/model/searchVocabulary';
import { VelamaskHotelImageSize } from '../../cards/VelamaskHotelImage';
import type { HotelDetailDynamicData, HotelDetailStaticData } from '../../hotelDetailRecords';
import { HotelDetailGalleryCarousel } from './HotelDetailGalleryCarousel';
import { HotelDetailPromotionBanner } from './HotelDetailPromotionBanner';
import { HotelDetailRating } from './HotelDetailRating';
import { HotelDetailConstants } from './hotelDetailConstants';

type HotelDetailMainInfoComponentProps = {
  /** The rest of the hotel is on its way. */
  isLoading: boolean;
  hotelStaticDetail: HotelDetailStaticData;
  hotelDynamicDetail?: HotelDetailDynamicData;
  searchPreferences: HotelDetailState['searchPreferences'];
  onDatePress: () => void;
  onTravellersPress: () => void;
  onRatingPress: () => void;
  onGalleryPress: () => void;
  /** The banner moves the hotel's name down. */
  onBannerLayout: (height: number) => void;
};

/** What was known before the page opened, from the photos to the rating. */
export function HotelDetailMainInfoComponent({
  isLoading,
  hotelStaticDetail,
  hotelDynamicDetail,
  searchPreferences,
  onDatePress,
  onTravellersPress,
  onRatingPress,
  onGalleryPress,
  onBannerLayout,
}: HotelDetailMainInfoComponentProps) {
  const { top } = useSafeAreaInsets();
  const { gallery, isVelamaskHotel, name, promotions, rating, stars } = hotelStaticDetail;
  return (
    <>
      <HotelDetailGalleryCarousel
        gallery={gallery}
        targetSizeType={TargetSizeType.HEADER}
        dynamicImageCount={hotelDynamicDetail?.fullGallery.length ?? 0}
        imagesHeight={HotelDetailConstants.mainGalleryHeight}
        isVelamaskHotel={isVelamaskHotel}
        velaMaskHotelImageSize={VelamaskHotelImageSize.Big}
        withTopShadowOverlay
        initialWidth={Device.getWindowSize().width}
        showAllStyle={{ top }}
        onPress={onGalleryPress}
      />
      <View onLayout={({ nativeEvent }) => onBannerLayout(nativeEvent.layout.height)}>
        <HotelDetailPromotionBanner promotions={promotions} />
      </View>
      <View style={[styles.block, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
        <HotelDetailTitleAndStars name={name} stars={stars} />
        <HotelDetailDatesAndTravellers
          searchPreferences={searchPreferences}
          onDatePress={onDatePress}
          onTravellersPress={onTravellersPress}
        />
        {rating.reviewsClass && (
          <HotelDetailRating
            isLoading={isLoading}
            rating={rating.rating}
            reviewsCount={rating.reviewsCount}
            reviewsClass={rating.reviewsClass}
            hasTrustYouReviews={hotelDynamicDetail?.hasTrustYouReviews ?? false}
            onRatingPress={onRatingPress}
          />
        )}
      </View>
    </>
  );
}

export function HotelDetailTitleAndStars({ name, stars }: { name: string; stars: number }) {
  return (
    <View style={styles.title}>
      <Text role="heading" aria-level={1} style={styles.name}>
        {name}
      </Text>
      <StarClassification stars={stars} />
    </View>
  );
}

export function HotelDetailDatesAndTravellers({
  searchPreferences,
  onDatePress,
  onTravellersPress,
}: Pick<HotelDetailMainInfoComponentProps, 'searchPreferences' | 'onDatePress' | 'onTravellersPress'>) {
  const { regularDates, flexibleDates, datesSelectionType, rooms } = searchPreferences;
  return (
    <View style={styles.search}>
      <Separator color={Color.gray50} />
      <CalendarAndTravellersHeaderSection
        searchProductType={SearchProductType.hotel}
        departureDate={regularDates?.departureDate}
        returnDate={regularDates?.returnDate}
        flexibleDates={flexibleDates}
        datesSelectionType={datesSelectionType}
        isRoundTrip={Boolean(regularDates?.returnDate)}
        travellers={rooms}
        chipsType={ChipWithIconAndLabelType.primaryDark}
        expandedTravellers
        calendarChipStyle={styles.dates}
        travellersChipStyle={styles.travellers}
        onDatePress={onDatePress}
        onTravellersPress={onTravellersPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
  title: { gap: LayoutDimensions.spacing2x, marginBottom: LayoutDimensions.spacing4x },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
  search: { gap: LayoutDimensions.spacing4x },
  // White on white, the chips are two links in line with the name above.
  dates: { maxWidth: '60%', marginRight: LayoutDimensions.spacing4x, paddingHorizontal: 0 },
  travellers: { flexGrow: 1, justifyContent: 'flex-start', paddingHorizontal: 0 },
});
