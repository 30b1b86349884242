import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DailyDealsStyleConfigurations } from './dailyDealsStyleConfigurations';

type DailyDealsSkeletonProps = {
  height: number;
  /** Of the part that stands for the banners. */
  containerStyle?: StyleProp<ViewStyle>;
};

export const DailyDealsSkeletonContainer = (properties: DailyDealsSkeletonProps) => (
  <DailyDealsSkeleton {...properties} />
);

/** The picture of the home lies behind it. */
export const DailyDealsSkeleton = ({ height, containerStyle }: DailyDealsSkeletonProps) => (
  <View style={[styles.block, { height }]} testID="DailyDealsSkeleton">
    <Skeleton style={styles.bones}>
      <View style={[styles.banners, containerStyle]}>
        <SkeletonBar width={220} height={40} style={styles.bar} />
        <SkeletonBar width={131} height={24} style={[styles.bar, styles.origin]} />
      </View>
      <View style={styles.card}>
        <View style={styles.column}>
          <SkeletonBar width={81} height={24} style={styles.bar} />
          <SkeletonBar width={145} height={16} style={styles.bar} />
          <SkeletonBar width={126} height={16} style={styles.bar} />
        </View>
        <View style={[styles.column, styles.price]}>
          <SkeletonBar width={115} height={24} style={styles.bar} />
          <SkeletonBar width={88} height={16} style={styles.bar} />
        </View>
      </View>
    </Skeleton>
  </View>
);

const styles = StyleSheet.create({
  block: { width: '100%' },
  bar: { backgroundColor: Color.light5 },
  bones: { flex: 1, justifyContent: 'space-between' },
  banners: {
    gap: LayoutDimensions.spacing2x,
    paddingTop: DailyDealsStyleConfigurations.topPadding,
    paddingLeft: LayoutDimensions.spacing4x,
  },
  origin: { marginLeft: LayoutDimensions.spacing6x },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingLeft: LayoutDimensions.spacing4x,
    paddingRight: LayoutDimensions.spacing6x,
    paddingBottom: DailyDealsStyleConfigurations.bottomPadding,
  },
  column: { gap: LayoutDimensions.spacing2x },
  price: { alignItems: 'flex-end' },
});
