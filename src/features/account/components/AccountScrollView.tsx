import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANDROID_HEADER_HEIGHT } from '../../../ui/components/header/headerOptions';
import { FormScrollView, type FormScrollViewProps } from '../../../ui/forms/FormScrollView';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = Pick<FormScrollViewProps, 'children' | 'keyboardShouldPersistTaps' | 'testID' | 'ref'> & {
  /** Under cards. */
  isGrey?: boolean;
};

/** The content of an account screen below its header. */
export function AccountScrollView({ isGrey = false, ...props }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FormScrollView
      {...props}
      headerHeight={ANDROID_HEADER_HEIGHT}
      style={isGrey ? styles.grey : styles.white}
      contentStyle={[styles.content, { paddingBottom: bottom + LayoutDimensions.spacing8x }]}
    />
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: Color.gray0 },
  grey: { backgroundColor: Color.gray50 },
  content: { gap: LayoutDimensions.spacing6x, paddingTop: LayoutDimensions.spacing4x },
});
