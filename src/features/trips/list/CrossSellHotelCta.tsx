import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { CommonArrow } from '../../../ui/components/lists/CommonArrow';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../bookingTracking';

type CtaProps = { arrivalCity: string; onPress: () => void; show: boolean };
type ContainerProps = { orderId: string; arrivalCity?: string; onPress?: () => void; show?: boolean };

/** The offer of hotels where a booked flight leads, and its impressions. */
export function CrossSellHotelCtaContainer({
  orderId,
  arrivalCity = '',
  onPress = () => undefined,
  show = false,
}: ContainerProps) {
  const navigation = useNavigation();
  const analytics = useAnalyticsTracker();
  const [wasShownAtFirst] = useState(show);

  const logImpression = useEffectEvent(() => {
    void analytics.log(BookingTrackingEventName.CrossSellingShow, {
      event_label: BookingTrackingEventLabel.CrossSellingCta,
      app_screen_name: BookingTrackingAppScreen.BookingsList,
      booking_id: orderId,
    });
  });

  useEffect(() => {
    if (show) {
      logImpression();
    }
  }, [show]);
  useEffect(() => {
    if (!wasShownAtFirst) {
      return undefined;
    }
    // A list that opens gains the focus too, after its cards have been counted.
    let hasLeft = false;
    const stopListening = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (hasLeft) {
          logImpression();
        }
      }),
    ];
    return () => {
      for (const stop of stopListening) {
        stop();
      }
    };
  }, [navigation, wasShownAtFirst]);

  return <CrossSellHotelCta arrivalCity={arrivalCity} show={show} onPress={onPress} />;
}

export function CrossSellHotelCta({ arrivalCity, onPress, show }: CtaProps) {
  if (!show) {
    return null;
  }
  return (
    <>
      <HorizontalDivider />
      <Touchable style={styles.row} testID="CrossSellingCta" onPress={onPress}>
        <View style={styles.tag}>
          <Icon name="hotel" size={20} color={Color.primary400} />
        </View>
        <Text numberOfLines={1} style={styles.text} testID="CrossSellingCtaText">
          {getLocalizedWithPlaceHoldersValueFor('mobile_app.bookings.cross_selling.find_hotels', [
            arrivalCity,
          ])}
        </Text>
        <CommonArrow />
      </Touchable>
    </>
  );
}

const TAG_SIZE = 40;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    paddingVertical: LayoutDimensions.spacing2x,
  },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TAG_SIZE,
    height: TAG_SIZE,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.primary50,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.primary400),
    flex: 1,
  },
});
