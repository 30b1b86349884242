import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';

export type PickerButtonProps = { title: string; testID: string; onPress: () => void };

/** The button that confirms a picker's choice. It stays at the bottom edge, in reach of the thumb. */
export function PickerButton(props: PickerButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      type={ShadowType.shadow10reverted}
      viewStyle={[
        styles.area,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom || LayoutDimensions.spacing4x,
        },
      ]}
    >
      <CallToActionWithShadow {...props} containerStyle={styles.button} />
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  area: { paddingTop: LayoutDimensions.spacing3x, backgroundColor: Color.gray0 },
  button: { alignSelf: 'center', width: '100%', maxWidth: 480 },
});
