import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { useInert } from '../../../ui/utilities/useInert';
import { getLengthOfStayLocalisedKey } from '../../search/model/getLengthOfStayLocalisedKey';
import type { LengthOfStay } from '../../search/model/searchVocabulary';
import type { DailyDeal } from '../dailyDeal';
import { DailyDealsStyleConfigurations } from './dailyDealsStyleConfigurations';
import { useRemoteToggle } from './useRemoteToggle';

type DailyDealsItemProps = {
  item: DailyDeal;
  /** Of the deals that have no days of their own. */
  lengthOfStay?: LengthOfStay;
  height?: number;
  onItemPress: () => void;
};

/** A deal on the picture of its city. */
export const DailyDealsItem = memo(function DailyDealsItem({
  item,
  lengthOfStay,
  height,
  onItemPress,
}: DailyDealsItemProps) {
  const showsPrices = useRemoteToggle(FirebaseRemoteConfigKeys.DailyDealsShowPrices);
  const texts = {
    destination: [item.destination.displayTitle, item.destination.country].filter(Boolean).join(', '),
    product: getLocalizedValueFor('mobile_app.general.products.dp'),
    duration: describeDuration(item, lengthOfStay),
    price: describePrice(item, showsPrices),
  };
  const buttonRef = useInert(true);
  return (
    <Touchable
      activeOpacity={0.9}
      aria-label={Object.values(texts).filter(Boolean).join(', ')}
      style={[styles.card, { height }]}
      testID="DailyDealsItem"
      onPress={onItemPress}
    >
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Thumbnail}
        source={item.image}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={[Color.dark0, Color.dark90]} style={styles.shade} />
      <View style={styles.content}>
        <Text numberOfLines={2} style={styles.destination}>
          {texts.destination}
        </Text>
        <View style={styles.bottom}>
          <View style={styles.details}>
            <Detail icon="flightHotel" text={texts.product} />
            {texts.duration ? <Detail icon="calendar" text={texts.duration} /> : null}
          </View>
          {/* The card itself is the button, for keyboards and screen readers. */}
          <View ref={buttonRef} aria-hidden>
            <CallToActionWithShadow title={texts.price} onPress={onItemPress} />
          </View>
        </View>
      </View>
    </Touchable>
  );
});

const Detail = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.detail}>
    <Icon name={icon} size={16} color={Color.gray0} />
    <Text style={styles.detailText}>{text}</Text>
  </View>
);

function describeDuration({ nights, monthFormatted }: DailyDeal, lengthOfStay?: LengthOfStay): string {
  if (!nights) {
    return lengthOfStay ? getLocalizedValueFor(getLengthOfStayLocalisedKey(lengthOfStay)) : '';
  }
  const unit = getLocalizedValueFor(
    nights === 1 ? 'mobile_app.search.cards.night' : 'mobile_app.search.cards.nights',
  );
  // French has no word before the month.
  return [nights, unit, getLocalizedValueFor('mobile_app.search.dates.in'), monthFormatted]
    .filter(Boolean)
    .join(' ');
}

function describePrice({ price, priceFormatted }: DailyDeal, showsPrices: boolean): string {
  return price && showsPrices
    ? `${getLocalizedValueFor('flights_app.trip_search.filters.from_price')} ${priceFormatted} pp`
    : getLocalizedValueFor('mobile_app.general.daily_offers.CTA');
}

const { left } = FontAlignment;
/** Keeps white words readable on a bright sky. */
const glow = { textShadowColor: Color.dark_overlay, textShadowRadius: 6 } as const;

const styles = StyleSheet.create({
  card: { width: '100%', backgroundColor: Color.gray50 },
  shade: { position: 'absolute', top: '50%', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  content: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingTop: DailyDealsStyleConfigurations.topPadding,
    paddingBottom: DailyDealsStyleConfigurations.bottomPadding,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  destination: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, left, Color.gray0),
    ...glow,
    marginBottom: LayoutDimensions.spacing2x,
  },
  bottom: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: LayoutDimensions.spacing2x,
  },
  details: { flexShrink: 1, gap: LayoutDimensions.spacing },
  detail: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  detailText: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray0),
    ...glow,
    flexShrink: 1,
  },
});
