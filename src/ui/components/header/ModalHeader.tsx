import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { Icon } from '../icons/Icon';
import { ShadowView } from '../ShadowView';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

const ICON_SIZE = 24;

type ModalHeaderProps = {
  title: string;
  onCloseTap: () => void;
  headerRightItem?: ReactNode;
  /** Stands below the title row. */
  headerAdditionalElement?: ReactNode;
  withShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The title bar of a sheet. */
export function ModalHeader({
  title,
  onCloseTap,
  headerRightItem,
  headerAdditionalElement,
  withShadow = true,
  containerStyle,
}: ModalHeaderProps) {
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <ShadowView
      type={withShadow ? ShadowType.shadow10 : ShadowType.none}
      viewStyle={[styles.container, containerStyle]}
    >
      <View style={[styles.row, { marginHorizontal }]}>
        <View style={[StyleSheet.absoluteFill, styles.titleArea]}>
          <Text role="heading" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
        <Touchable
          aria-label={getLocalizedValueFor('app.general.close')}
          style={styles.close}
          testID="ModalHeaderClosePressableTestID"
          onPress={onCloseTap}
        >
          <Icon name="aIconsNavbarClose" size={ICON_SIZE} />
        </Touchable>
        {headerRightItem}
      </View>
      {headerAdditionalElement}
    </ShadowView>
  );
}

const CLOSE_PADDING = (LayoutDimensions.spacing11x - ICON_SIZE) / 2;

const styles = StyleSheet.create({
  container: {
    flexDirection: 'column',
    zIndex: 1,
    backgroundColor: Color.gray0,
    borderTopLeftRadius: LayoutDimensions.spacing4x,
    borderTopRightRadius: LayoutDimensions.spacing4x,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ICON_SIZE,
    marginTop: LayoutDimensions.spacing6x,
    marginBottom: LayoutDimensions.spacing4x,
  },
  // Over the whole row, so that the title stays in the middle whatever stands beside it.
  titleArea: {
    justifyContent: 'center',
    paddingHorizontal: LayoutDimensions.spacing10x,
    pointerEvents: 'none',
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  // Easy to hit without moving the icon or growing the row.
  close: {
    padding: CLOSE_PADDING,
    margin: -CLOSE_PADDING,
  },
});
