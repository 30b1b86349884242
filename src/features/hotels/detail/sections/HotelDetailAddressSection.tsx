import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Separator } from '../../../../ui/components/layout/Separator';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailLocation } from '../../hotelDetailRecords';
import { sectionStyles } from './sectionStyles';

type HotelDetailAddressSectionProps = {
  isLoading: boolean;
  location?: HotelDetailLocation;
  onPress: () => void;
};

/** Where the hotel lies; a press shows it on the map. */
export function HotelDetailAddressSection({ isLoading, location, onPress }: HotelDetailAddressSectionProps) {
  if (isLoading) {
    return (
      <>
        <Separator color={Color.gray50} />
        <HotelDetailAddressSectionSkeleton />
      </>
    );
  }
  if (!location?.address || !location.distanceFromCityCenter) {
    return null;
  }
  return (
    <>
      <Separator color={Color.gray50} />
      <Touchable style={sectionStyles.section} testID="HotelDetailAddressSection" onPress={onPress}>
        <View style={sectionStyles.pair}>
          <Icon name="location" size={ICON_SIZE} color={Color.gray800} />
          <Text style={[sectionStyles.text, styles.address]}>{location.address}</Text>
          <Icon name="aControlsDisclosureLeft16" size={16} color={Color.gray400} />
        </View>
        <Text style={[sectionStyles.note, styles.distance]}>{location.distanceFromCityCenter}</Text>
      </Touchable>
    </>
  );
}

export function HotelDetailAddressSectionSkeleton() {
  return (
    <Skeleton style={styles.skeleton} testID="HotelDetailAddressSectionSkeleton">
      <SkeletonBar width="100%" height={20} />
    </Skeleton>
  );
}

const ICON_SIZE = 20;

const styles = StyleSheet.create({
  address: { flex: 1 },
  distance: { marginLeft: ICON_SIZE + LayoutDimensions.spacing2x },
  // As high as an address of one line with the way to the centre below it.
  skeleton: { height: 72, paddingVertical: LayoutDimensions.spacing4x },
});
