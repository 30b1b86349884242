import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../../../localization/localize';
import { HeaderBackArrow } from '../../../ui/components/header/HeaderBackArrow';
import { HeaderRightIconButton } from '../../../ui/components/header/HeaderRightIconButton';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../ui/tokens/shadows';

export type FavouritesHotelsHeaderProps = {
  title: string;
  /** The dates and travellers that the hotels are priced for. */
  children?: ReactNode;
  disabled: boolean;
  onBackButtonPress: () => void;
  /** Without it there is nothing to delete. */
  onDeleteButtonPress?: () => void;
};

export function FavouritesHotelsHeader({
  title,
  children,
  disabled,
  onBackButtonPress,
  onDeleteButtonPress,
}: FavouritesHotelsHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        {
          paddingTop: top + LayoutDimensions.spacing2x,
          paddingLeft: Device.getHorizontalMarginValueBasedOnScreenSize(),
        },
      ]}
    >
      <HeaderBackArrow useHorizontalMargin={false} closeCallBack={onBackButtonPress} />
      <View style={styles.middle}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
      <View style={styles.right}>
        {onDeleteButtonPress && (
          <HeaderRightIconButton
            source="trash"
            label={getLocalizedValueFor('mobile_app.favourites.modal.delete.delete')}
            disabled={disabled}
            iconStyle={styles.trash}
            testID="FavouritesHotels"
            onPress={onDeleteButtonPress}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...getShadowStyle(ShadowType.shadow10),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: LayoutDimensions.spacing3x,
    backgroundColor: Color.gray0,
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing18x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.center, Color.gray800),
  // As wide as the other side, so that the title stands in the middle.
  right: { minWidth: LayoutDimensions.spacing11x + LayoutDimensions.spacing4x },
  trash: { width: LayoutDimensions.spacing5x, height: LayoutDimensions.spacing5x },
});
