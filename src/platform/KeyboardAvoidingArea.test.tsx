import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { KeyboardAvoidingArea } from './KeyboardAvoidingArea';

test('on Android no gap stays where the keyboard was', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(
    <KeyboardAvoidingArea>
      <Text>Name</Text>
    </KeyboardAvoidingArea>,
  );
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  await fireEvent(screen.getByText('Name'), 'layout', { nativeEvent: { layout }, persist: () => undefined });
  const getGapAfter = async (event: string, screenY: number) => {
    await act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));
    return StyleSheet.flatten(screen.root.props.style).paddingBottom;
  };
  expect(await getGapAfter('keyboardDidShow', 500)).toBe(344);
  // Without the bars of the system, as Android has it.
  expect(await getGapAfter('keyboardDidHide', 796)).toBe(0);
  expect(await getGapAfter('keyboardDidShow', 500)).toBe(344);
});
