import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Icon } from '../../../../ui/components/icons/Icon';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { BookingTripSection } from '../BookingTripSection';
import { HotelPicture } from './HotelPicture';

type Props = { nights: number; onPress: () => void; show?: boolean; testID?: string };

/** The offer of a hotel, and its impression. */
export function CrossSellHotelCardContainer({
  orderId,
  arrivalCity = '',
  ...card
}: Props & { orderId: string; arrivalCity?: string }) {
  const analytics = useAnalyticsTracker();
  const logShown = useEffectEvent(() => {
    if (card.show) {
      void analytics.log(BookingTrackingEventName.CrossSellingShow, {
        event_label: BookingTrackingEventLabel.CrossSellingBanner,
        app_screen_name: BookingTrackingAppScreen.BookingDetails,
        booking_id: orderId,
      });
    }
  });
  useEffect(() => logShown(), []);
  return <CrossSellHotelCard {...card} arrivalCity={arrivalCity} />;
}

export function CrossSellHotelCard({
  arrivalCity,
  nights,
  onPress,
  show = false,
  testID = '',
}: Props & { arrivalCity: string }) {
  if (!show) {
    return null;
  }
  const stay = getLocalizedWithPlaceHoldersValueFor(
    nights > 1 ? 'app.my_bookings.details.hotel.nights_in' : 'app.my_bookings.details.hotel.night_in',
    [String(nights), arrivalCity],
  );
  return (
    <View testID={testID}>
      <BookingTripSection
        iconSource="aIconsProductsHotel32"
        title={getLocalizedValueFor('mobile_app.bookings.cross_selling.hotel_title')}
      >
        {/* Whoever points at the card means its button, which keyboards and screen readers reach. */}
        <Touchable
          accessible={false}
          accessibilityRole={undefined}
          focusable={false}
          style={styles.card}
          testID={`${testID}-touchable`}
          onPress={onPress}
        >
          <View style={styles.tab}>
            <Icon name="moon" size={16} color={Color.gray0} />
            <Text numberOfLines={1} style={styles.stay}>
              {stay}
            </Text>
          </View>
          <ShadowView type={ShadowType.shadow6} borderless viewStyle={styles.panel}>
            <HotelPicture />
            <View style={styles.texts}>
              <Text style={styles.title}>
                {getLocalizedValueFor('mobile_app.bookings.cross_selling.great_hotel_deals')}
              </Text>
              <Text style={styles.description}>
                {getLocalizedValueFor('mobile_app.bookings.cross_selling.great_hotel_deals_description')}
              </Text>
              <CallToActionWithShadow
                title={getLocalizedValueFor('mobile_app.bookings.cross_selling.find_a_hotel')}
                containerStyle={styles.button}
                onPress={onPress}
              />
            </View>
          </ShadowView>
        </Touchable>
      </BookingTripSection>
    </View>
  );
}

const { left } = FontAlignment;
const RADIUS = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  card: { marginTop: LayoutDimensions.spacing4x },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: LayoutDimensions.spacing,
    maxWidth: '100%',
    paddingHorizontal: LayoutDimensions.spacing3x,
    paddingVertical: LayoutDimensions.spacing,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.primary400,
  },
  stay: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, left, Color.gray0),
    flexShrink: 1,
  },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: RADIUS,
    borderTopLeftRadius: 0,
    backgroundColor: Color.gray0,
  },
  texts: { flex: 1, gap: LayoutDimensions.spacing },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  description: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
  button: { marginTop: LayoutDimensions.spacing2x },
});
