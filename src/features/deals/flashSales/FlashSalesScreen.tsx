import { StyleSheet, View } from 'react-native';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { FlashSalesActionPillsContainer } from './FlashSalesActionPillsContainer';
import { FlashSalesBodyContainer } from './FlashSalesBodyContainer';
import { FlashSalesHeaderContainer } from './FlashSalesHeaderContainer';

/** The deals tab. */
export default function FlashSalesScreen() {
  useStatusBar(BasicStatusBarStyle.light);
  return (
    <View ref={useInertWhileCovered()} style={styles.screen}>
      <FlashSalesHeaderContainer />
      <View style={styles.screen}>
        <FlashSalesBodyContainer />
        <FlashSalesActionPillsContainer />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
