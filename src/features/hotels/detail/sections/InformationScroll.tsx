/*
 * Wraps its children in a scroll view with the side margins of the page, and ties two analytics
 * events to its own life. Mounting logs that a modal was shown; unmounting logs the close label
 * under the same screen name and action.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import {
  type HotelDetailEventActions,
  HotelDetailEventLabels,
  HotelDetailScreenNames,
} from '../tracking/hotelDetailEvents';
import { hotelDetailTrackingHelper } from '../tracking/hotelDetailTrackingHelper';

/** The frame of the screens that tell everything about one side of the hotel. Analytics learn how long it was open. */
export function InformationScroll({
  eventAction,
  children,
}: {
  eventAction: HotelDetailEventActions;
  children: ReactNode;
}) {
  const { bottom } = useSafeAreaInsets();
  // The cleanup reports the close however the screen goes away, so no button has to do it. A
  // changed eventAction also runs it: the close goes out with the old action, then the opening
  // with the new one.
  useEffect(() => {
    const { HotelDetail } = HotelDetailScreenNames;
    hotelDetailTrackingHelper().logModalShown(HotelDetail, eventAction);
    return () =>
      hotelDetailTrackingHelper().logModalCtaClicked(HotelDetail, eventAction, HotelDetailEventLabels.Close);
  }, [eventAction]);

  // A bottom inset of 34 gives a padding of 34; an inset of 0 is falsy and falls back to
  // spacing4x.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={{
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        paddingTop: LayoutDimensions.spacing4x,
        paddingBottom: bottom || LayoutDimensions.spacing4x,
      }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
