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

type FavouritesHotelsHeaderProps = {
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
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={[styles.bar, { paddingTop: top + LayoutDimensions.spacing }]}>
      <View style={styles.row}>
        <View style={[styles.side, { paddingLeft: margin }]}>
          <HeaderBackArrow useHorizontalMargin={false} closeCallBack={onBackButtonPress} />
        </View>
        <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <View style={styles.side}>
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
      {/* Below, where also long dates have room. */}
      {children && <View style={{ marginHorizontal: margin }}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...getShadowStyle(ShadowType.shadow10),
    zIndex: 1,
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    paddingBottom: LayoutDimensions.spacing3x,
    backgroundColor: Color.gray0,
  },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.center, Color.gray800),
    flex: 1,
  },
  // Both alike, so that the title stands in the middle.
  side: { width: LayoutDimensions.spacing11x + LayoutDimensions.spacing4x },
  trash: { width: LayoutDimensions.spacing5x, height: LayoutDimensions.spacing5x },
});
