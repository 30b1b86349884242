import { StyleSheet, View } from 'react-native';
import type { Resource } from '../../../../core/resource';
import { dateToUnixConverter } from '../../../../core/services/dates/dateServices';
import { LoadFailureAlert } from '../../../../ui/components/alerts/LoadFailureAlert';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailData } from '../../hotelDetailRecords';
import { HotelDetailAddressSection } from './HotelDetailAddressSection';
import { HotelDetailCheckTimesSection } from './HotelDetailCheckTimesSection';
import { HotelDetailFacilitiesSection } from './HotelDetailFacilitiesSection';
import { HotelDetailGeneralInfoSection } from './HotelDetailGeneralInfoSection';

type HotelDetailDynamicInfoComponentProps = {
  resource: Resource<HotelDetailData>;
  onAddressPress: () => void;
  onGeneralInfoPress: () => void;
  onPropertyFacilitiesPress: () => void;
  /** Asks again for what could not be loaded. */
  onRetryPress: () => void;
};

/** What was loaded after the page had opened. A section with nothing to say stays away. */
export function HotelDetailDynamicInfoComponent({
  resource,
  onAddressPress,
  onGeneralInfoPress,
  onPropertyFacilitiesPress,
  onRetryPress,
}: HotelDetailDynamicInfoComponentProps) {
  const { data, isLoading } = resource;
  const { staticData, dynamicData } = data ?? {};
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  if (resource.hasError() && !dynamicData) {
    return (
      <View style={{ paddingHorizontal }}>
        <LoadFailureAlert onRetryPress={onRetryPress} />
      </View>
    );
  }
  return (
    <>
      <View style={[styles.block, { paddingHorizontal }]}>
        <HotelDetailAddressSection
          isLoading={isLoading}
          location={dynamicData?.location}
          onPress={onAddressPress}
        />
        <HotelDetailFacilitiesSection
          isLoading={isLoading}
          facilities={dynamicData?.facilities}
          onPress={onPropertyFacilitiesPress}
        />
        {staticData && (
          <HotelDetailCheckTimesSection
            isLoading={isLoading}
            departureDate={dateToUnixConverter.convertFromFullDate(staticData.departureDate)}
            returnDate={dateToUnixConverter.convertFromFullDate(staticData.returnDate)}
            checkIn={dynamicData?.checkin}
            checkOut={dynamicData?.checkout}
          />
        )}
      </View>
      <HotelDetailGeneralInfoSection
        isLoading={isLoading}
        generalInfo={dynamicData?.generalInfo}
        onPress={onGeneralInfoPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
});
