import { StyleSheet, View } from 'react-native';
import { useInertWhileCovered } from '../../../../navigation/useInertWhileCovered';
import { Color } from '../../../../ui/tokens/color';
import { HotelDetailFooterContainer } from '../footer/HotelDetailFooterContainer';
import { HotelDetailContentContainer } from './HotelDetailContentContainer';

/** A hotel with its prices. It opens through `showHotelDetail` alone, which says what hotel it is. */
export default function HotelDetailScreen() {
  return (
    <View ref={useInertWhileCovered()} style={styles.screen}>
      <HotelDetailContentContainer />
      <HotelDetailFooterContainer />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
