import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { headerBackLabelKeys } from '../../../../ui/components/header/headerBackLabelKeys';
import { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Touchable } from '../../../../ui/components/Touchable';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../../ui/tokens/shadows';
import { HotelDetailMapView } from './HotelDetailMapView';

/** Where the hotel lies. */
export default function HotelDetailMapScreen() {
  useStatusBar(BasicStatusBarStyle.dark);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const data = hotelDetailStore(({ hotelDetail }) => hotelDetail.data);
  const { hotelCoordinates, address } = data?.dynamicData?.location ?? {};
  return (
    <View style={styles.screen}>
      {data && hotelCoordinates && (
        <HotelDetailMapView
          coordinates={hotelCoordinates}
          isVelamaskHotel={data.staticData.isVelamaskHotel}
          address={address}
        />
      )}
      <Touchable
        aria-label={getLocalizedValueFor(headerBackLabelKeys[HeaderBackType.cross])}
        style={[
          styles.close,
          { top: top + LayoutDimensions.spacing2x, left: Device.getHorizontalMarginValueBasedOnScreenSize() },
        ]}
        testID="HotelDetailMapClose"
        onPress={() => navigation.goBack()}
      >
        <Icon name="aIconsNavbarClose" color={Color.gray800} />
      </Touchable>
    </View>
  );
}

const SIZE = LayoutDimensions.spacing11x;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  close: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Color.gray0,
    ...getShadowStyle(ShadowType.shadow1Image),
  },
});
