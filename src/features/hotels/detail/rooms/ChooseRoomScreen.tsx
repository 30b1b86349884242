/*
 * Gives the room list its page: full height, a grey background and the dark status bar style. The
 * outer view carries the ref from useInertWhileCovered, while rooms, booking and errors are left
 * to ChooseRoomBodyContainer.
 */
import { StyleSheet, View } from 'react-native';
import { useInertWhileCovered } from '../../../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { Color } from '../../../../ui/tokens/color';
import { ChooseRoomBodyContainer } from './ChooseRoomBodyContainer';

export default function ChooseRoomScreen() {
  useStatusBar(BasicStatusBarStyle.dark);
  return (
    <View ref={useInertWhileCovered()} style={styles.screen}>
      <ChooseRoomBodyContainer />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
