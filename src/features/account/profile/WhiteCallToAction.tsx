import { StyleSheet } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';

type WhiteCallToActionProps = {
  title: string;
  onPress: () => void;
  arrowEnabled?: boolean;
  testID: string;
};

/** A button that looks like a card of the profile. */
export function WhiteCallToAction({ title, onPress, arrowEnabled = false, testID }: WhiteCallToActionProps) {
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={8} viewStyle={styles.card}>
      <Touchable testID={`${testID}WhiteCTA`} aria-label={title} style={styles.row} onPress={onPress}>
        <Text style={styles.title}>{title}</Text>
        {arrowEnabled && <Icon name="aControlsDisclosureLeft16" size={16} color={Color.gray400} />}
      </Touchable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Color.gray0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
});
