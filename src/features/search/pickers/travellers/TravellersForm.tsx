import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { PickerButton, type PickerButtonProps } from '../PickerButton';

type Props = {
  /** Tells why the travellers couldn't be taken over. It stays in sight while they scroll. */
  alert: ReactNode;
  button: PickerButtonProps;
  listRef?: Ref<ScrollView>;
  testID?: string;
  children: ReactNode;
};

/** The frame of the two travellers pickers. */
export function TravellersForm({ alert, button, listRef, testID, children }: Props) {
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={styles.screen} testID={testID}>
      <View style={styles.alert}>{alert}</View>
      <ScrollView
        ref={listRef}
        contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      <PickerButton {...button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  // Its shadow falls on the rooms that scroll below it.
  alert: { zIndex: 1 },
  content: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
});
