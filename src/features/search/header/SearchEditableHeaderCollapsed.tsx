import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { DateFormat } from '../../../core/services/dates/dateFormat';
import { HeaderBackArrow } from '../../../ui/components/header/HeaderBackArrow';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { VerticalDivider } from '../../../ui/components/layout/VerticalDivider';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getTravellersDisplay } from '../form/getTravellersDisplay';
import { SearchDateHelper } from '../model/searchDateHelper';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { travellerHelper } from '../model/travellerHelper';
import { getOriginDestinationDisplay } from './getOriginDestinationDisplay';
import { useFormattedDateDisplay } from './useFormattedDateDisplay';

const FADE = 300;
const FADES = {
  searchIcon: { in: 2 * FADE, out: FADE },
  backArrow: { in: 3 * FADE, out: FADE / 3 },
};
/** Where the parts of the summary go while the form unfolds. */
const WAYS_OUT = {
  places: { x: -40, y: 100 },
  dates: { x: -40, y: 165 },
  travellers: { x: -185, y: 250 },
};

type Props = {
  isVisible: boolean;
  searchMask: SearchMask;
  productType: SearchProductType;
  isLoading: boolean;
  onPress: () => void;
  onBack: () => void;
  testID?: string;
};

/** The search at a glance. */
export function SearchEditableHeaderCollapsed({
  isVisible,
  searchMask,
  productType,
  isLoading,
  onPress,
  onBack,
  testID,
}: Props) {
  const { departureDate, returnDate, flexibleDates, datesSelectionType, travellers = [] } = searchMask;
  const places = getOriginDestinationDisplay(searchMask, productType);
  const dates = useFormattedDateDisplay(
    departureDate,
    returnDate,
    flexibleDates,
    datesSelectionType,
    SearchDateHelper.isRoundTrip(searchMask),
    // The weekdays find no room beside the travellers.
    Device.hasWidthMinorOrEqualTo360() ? DateFormat.DateMonth : DateFormat.ShortDayDateMonth,
  );
  const rooms = productType === SearchProductType.flight ? 0 : travellerHelper.getRoomsNumber(travellers);
  return (
    <View style={styles.row} testID={testID}>
      <Fading isVisible={isVisible} {...FADES.backArrow}>
        <HeaderBackArrow useHorizontalMargin={false} closeCallBack={onBack} />
      </Fading>
      <Touchable
        aria-label={[places, dates, getTravellersDisplay(productType, travellers)].filter(Boolean).join(', ')}
        disabled={isLoading}
        style={[styles.summary, isLoading && styles.loading]}
        testID={`${testID}Summary`}
        onPress={onPress}
      >
        <Fading isVisible={isVisible} {...FADES.searchIcon}>
          <Icon name="search" size={16} color={Color.primary400} />
        </Fading>
        <View style={styles.lines}>
          <Sliding isVisible={isVisible} {...WAYS_OUT.places}>
            <Text numberOfLines={1} style={styles.places}>
              {places}
            </Text>
          </Sliding>
          <View style={styles.details}>
            <Sliding isVisible={isVisible} style={styles.dates} {...WAYS_OUT.dates}>
              {/* Small phones have no room for "2-3 notti, Qualsiasi periodo" on one line. */}
              <Text numberOfLines={2} style={styles.detail}>
                {dates}
              </Text>
            </Sliding>
            <Sliding isVisible={isVisible} style={styles.details} {...WAYS_OUT.travellers}>
              <Count icon="aIconsAccount" count={travellerHelper.getTotalNumber(travellers)} />
              {rooms > 0 && <Count icon="hotel" count={rooms} />}
            </Sliding>
          </View>
        </View>
      </Touchable>
    </View>
  );
}

function Count({ icon, count }: { icon: IconName; count: number }) {
  return (
    <>
      <VerticalDivider style={styles.divider} />
      <Icon name={icon} size={12} color={Color.gray400} />
      <Text style={styles.detail}>{count}</Text>
    </>
  );
}

type FadingProps = { isVisible: boolean; in: number; out: number; children: ReactNode };

function Fading({ isVisible, in: fadeIn, out: fadeOut, children }: FadingProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: withTiming(isVisible ? 1 : 0, { duration: isVisible ? fadeIn : fadeOut }),
  }));
  return <Animated.View style={fading}>{children}</Animated.View>;
}

type SlidingProps = {
  isVisible: boolean;
  x: number;
  y: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

function Sliding({ isVisible, x, y, style, children }: SlidingProps) {
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isVisible ? 0 : x) }, { translateY: withTiming(isVisible ? 0 : y) }],
  }));
  return <Animated.View style={[style, sliding]}>{children}</Animated.View>;
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  summary: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    paddingVertical: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
  },
  loading: { opacity: 0.6 },
  lines: { flex: 1 },
  places: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, left, Color.gray800),
  details: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  dates: { flexShrink: 1 },
  detail: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
  divider: { height: LayoutDimensions.spacing3x, marginHorizontal: LayoutDimensions.spacing },
});
