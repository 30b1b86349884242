import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Separator } from '../../../../ui/components/layout/Separator';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailFacilityCategory } from '../../hotelDetailRecords';
import { sectionStyles } from './sectionStyles';

const SHOWN_CATEGORIES = 5;
const SKELETON_WIDTHS = [70, 90, 60, 80, 120];

type HotelDetailFacilitiesSectionProps = {
  facilities?: readonly HotelDetailFacilityCategory[];
  isLoading: boolean;
  onPress: () => void;
};

export function HotelDetailFacilitiesSection({
  facilities = [],
  isLoading,
  onPress,
}: HotelDetailFacilitiesSectionProps) {
  if (isLoading) {
    return <HotelDetailFacilitiesSectionSkeleton />;
  }
  if (facilities.length === 0) {
    return null;
  }
  return (
    <>
      <Separator color={Color.gray50} />
      <View style={sectionStyles.section} testID="HotelDetailFacilitiesSection">
        <Text role="heading" style={sectionStyles.title}>
          {getLocalizedValueFor('mobile_app.hdp.detail.information_and_facilities.title')}
        </Text>
        <HotelDetailFacilitiesTopFiveList facilities={facilities} />
        <Touchable
          hitSlop={LayoutDimensions.spacing3x}
          style={styles.cta}
          testID="HotelDetailFacilitiesSectionCta"
          onPress={onPress}
        >
          <Text style={sectionStyles.link}>
            {getLocalizedValueFor('mobile_app.hdp.detail.information_and_facilities.view').trim()}
          </Text>
        </Touchable>
      </View>
    </>
  );
}

export function HotelDetailFacilitiesTopFiveList({
  facilities,
}: {
  facilities: readonly HotelDetailFacilityCategory[];
}) {
  return (
    facilities.length > 0 && (
      <View style={sectionStyles.wrapping} testID="HotelDetailFacilitiesTopFiveList">
        {facilities.slice(0, SHOWN_CATEGORIES).map(({ title, icon }) => (
          <View key={title} style={sectionStyles.pair} testID={`${title}HotelDetailFacilitiesTopFiveList`}>
            <Icon name={icon} size={20} color={Color.gray400} />
            <Text style={sectionStyles.text}>{title}</Text>
          </View>
        ))}
      </View>
    )
  );
}

export function HotelDetailFacilitiesSectionSkeleton() {
  return (
    <>
      <Separator color={Color.gray50} />
      <Skeleton style={sectionStyles.section} testID="HotelDetailFacilitiesSectionSkeleton">
        <SkeletonBar width="50%" height={16} style={styles.titleBar} />
        <View style={sectionStyles.wrapping}>
          {SKELETON_WIDTHS.map((width) => (
            <View key={width} style={sectionStyles.pair}>
              <SkeletonBar width={20} height={20} />
              <SkeletonBar width={width} height={20} />
            </View>
          ))}
        </View>
        <SkeletonBar width="30%" height={14} style={styles.ctaBar} />
      </Skeleton>
    </>
  );
}

const styles = StyleSheet.create({
  cta: { alignSelf: 'flex-start' },
  titleBar: { marginVertical: LayoutDimensions.spacing },
  ctaBar: { marginVertical: 3 },
});
