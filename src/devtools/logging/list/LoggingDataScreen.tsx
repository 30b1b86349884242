import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { useCopyToastOverlay } from '../../../ui/components/toast/useCopyToastOverlay';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { clearErrorState, loadLoggingData } from '../loggingDataActions';
import { LoggingDataActions } from './LoggingDataActions';
import { LoggingDataContext } from './LoggingDataContext';
import { LoggingDataListContainer } from './LoggingDataList';
import { LoggingSearchContainer } from './LoggingSearch';

/** What has happened in the app, for its own developers and testers. */
export default function LoggingDataScreen() {
  const { bottom } = useSafeAreaInsets();
  const screen = useInertWhileCovered();
  const [onShowToast, toast] = useCopyToastOverlay(bottom + LayoutDimensions.spacing16x);
  const context = useMemo(() => ({ onShowToast }), [onShowToast]);

  useEffect(() => {
    clearErrorState();
    void loadLoggingData();
  }, []);

  return (
    <LoggingDataContext value={context}>
      <View
        ref={screen}
        style={[styles.screen, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
      >
        <LoggingSearchContainer />
        <LoggingDataListContainer />
        <LoggingDataActions />
        {toast}
      </View>
    </LoggingDataContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
