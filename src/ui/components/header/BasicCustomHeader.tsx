import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import type { IconName } from '../icons/icons';
import { Text } from '../Text';
import { HeaderRightButton } from './HeaderRightButton';
import { HeaderRightIconButton } from './HeaderRightIconButton';

type BasicCustomHeaderProps = {
  titleKey: TranslationKey;
  onLeftButtonPress?: () => void;
  customLeftIcon?: IconName;
  onRightButtonPress?: () => void;
  rightButtonKey?: TranslationKey;
  renderCustomRightButton?: () => ReactNode;
};

/** A header that a screen draws itself. */
export function BasicCustomHeader({
  titleKey,
  onLeftButtonPress,
  customLeftIcon = 'atomsIconsAIconsNavbarBack',
  onRightButtonPress,
  rightButtonKey = 'app.general.save',
  renderCustomRightButton,
}: BasicCustomHeaderProps) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);

  const renderRightButton = () => {
    if (renderCustomRightButton) {
      return renderCustomRightButton();
    }
    const text = getLocalizedValueFor(rightButtonKey) ?? '';
    return onRightButtonPress ? <HeaderRightButton text={text} onPress={onRightButtonPress} /> : null;
  };
  const rightButton = renderRightButton();

  return (
    <View style={[styles.container, { width, paddingTop: top }]}>
      <View style={styles.titleArea}>
        <Text
          role="heading"
          aria-level={1}
          numberOfLines={2}
          style={[styles.title, { maxWidth: width - leftWidth - rightWidth }]}
        >
          {getLocalizedValueFor(titleKey)}
        </Text>
        {onLeftButtonPress && (
          <View style={[styles.button, styles.left]} onLayout={measureInto(setLeftWidth)}>
            <HeaderRightIconButton
              source={customLeftIcon}
              label={getLocalizedValueFor('app.general.menu.need_help.booking_inquiry.chat.go_back')}
              testID="backButton"
              onPress={onLeftButtonPress}
            />
          </View>
        )}
        {rightButton && (
          <View style={[styles.button, styles.right]} onLayout={measureInto(setRightWidth)}>
            {rightButton}
          </View>
        )}
      </View>
    </View>
  );
}

const measureInto = (setWidth: (width: number) => void) => (event: LayoutChangeEvent) =>
  setWidth(event.nativeEvent.layout.width);

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
  },
  titleArea: {
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    // As high as the navigator's own headers.
    minHeight: LayoutDimensions.spacing16x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
  left: {
    left: 0,
  },
  right: {
    right: 0,
    paddingLeft: LayoutDimensions.spacing10x,
  },
});
