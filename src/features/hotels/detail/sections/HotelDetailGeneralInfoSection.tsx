/*
 * Previews the general information on the hotel page: the first entry, cut short, with a link that
 * calls onPress. While isLoading is true a skeleton takes its place, and with no entries nothing
 * is drawn. Both forms use the same section style and side margins, so they begin at the same spot
 * on the page.
 */
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailGeneralInfoItem } from '../../hotelDetailRecords';
import { TitleAndDescriptionSection } from './TitleAndDescriptionSection';

/**
 * These strings serve as React keys for five placeholder bars, as many as the lines to which the
 * collapsed description is cut.
 */
const SKELETON_LINES = ['first', 'second', 'third', 'fourth', 'fifth'];

type HotelDetailGeneralInfoSectionProps = {
  generalInfo?: readonly HotelDetailGeneralInfoItem[];
  isLoading: boolean;
  onPress: () => void;
};

/** The beginning of the hotel's description. */
export function HotelDetailGeneralInfoSection({
  generalInfo = [],
  isLoading,
  onPress,
}: HotelDetailGeneralInfoSectionProps) {
  // Loading has to be tested before emptiness: generalInfo defaults to an empty list while there
  // is no data, so in the other order the skeleton would give way to nothing.
  if (isLoading) {
    return <HotelDetailGeneralInfoSectionSkeleton />;
  }
  if (generalInfo.length === 0) {
    return null;
  }
  return (
    <View style={[styles.section, sideMargins()]} testID="HotelDetailGeneralInfoSection">
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('mobile_app.hdp.detail.general_information.title')}
      </Text>
      <TitleAndDescriptionSection
        collapsedVersion
        titleAndDescription={generalInfo.slice(0, 1)}
        ctaLabel={getLocalizedValueFor('mobile_app.hdp.detail.general_information.read_more')}
        onPress={onPress}
      />
    </View>
  );
}

export function HotelDetailGeneralInfoSectionSkeleton() {
  return (
    <Skeleton style={[styles.section, sideMargins()]} testID="HotelDetailGeneralInfoSectionSkeleton">
      <SkeletonBar width="60%" height={24} style={styles.titleBar} />
      <View style={styles.card}>
        <SkeletonBar width="40%" height={16} />
        <View style={styles.lines}>
          {SKELETON_LINES.map((line) => (
            <SkeletonBar key={line} width="100%" height={14} style={styles.line} />
          ))}
        </View>
        <SkeletonBar width="40%" height={14} />
      </View>
    </Skeleton>
  );
}

/**
 * Called during render, so the margin is asked of Device each time. Inside StyleSheet.create it
 * would be worked out once, when the module loads, and then stay fixed.
 */
const sideMargins = () => ({ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() });

const styles = StyleSheet.create({
  section: { gap: LayoutDimensions.spacing4x, marginTop: LayoutDimensions.spacing6x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
  titleBar: { marginVertical: 6 },
  card: {
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  lines: { marginBottom: LayoutDimensions.spacing3x },
  line: { marginTop: LayoutDimensions.spacing },
});
