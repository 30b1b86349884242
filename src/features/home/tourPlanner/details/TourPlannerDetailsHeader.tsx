import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  adaptCloudinaryImageToTargetSize,
  TargetSizeType,
} from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { navigationService } from '../../../../navigation/navigationService';
import { Icon } from '../../../../ui/components/icons/Icon';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../../ui/components/images/FastImageWithPlaceholder';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { TourCategoryChips } from '../TourCategoryChips';
import type { Tour } from '../tour';

export function TourPlannerDetailsHeader({ tour }: { tour: Tour }) {
  const { image, city, title, categories } = tour;
  const picture = useMemo(
    () => adaptCloudinaryImageToTargetSize(image, TargetSizeType.HEADER) ?? image,
    [image],
  );
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={styles.header}>
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Card}
        source={picture}
        style={StyleSheet.absoluteFill}
      />
      {/* From the beginning: the texts are white. */}
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Touchable
        aria-label={getLocalizedValueFor('app.general.close')}
        hitSlop={HIT_SLOP}
        style={[styles.close, { marginHorizontal }]}
        onPress={() => {
          if (navigationService.canGoBack()) {
            navigationService.goBack();
          }
        }}
      >
        <Icon name="close" color={Color.gray0} />
      </Touchable>
      <View style={{ marginHorizontal }}>
        <Text role="heading" aria-level={1} style={styles.city}>
          {city.displayTitle}
        </Text>
        <Text style={styles.title}>{title}</Text>
        <TourCategoryChips categories={categories} style={styles.chips} />
      </View>
    </View>
  );
}

const HIT_SLOP = 10;

const styles = StyleSheet.create({
  header: { height: 260, flexShrink: 1, justifyContent: 'space-between', overflow: 'hidden' },
  shade: { backgroundColor: Color.dark_overlay },
  close: { alignSelf: 'flex-start', marginTop: LayoutDimensions.spacing14x },
  city: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray0),
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray0),
  chips: { marginTop: LayoutDimensions.spacing3x, marginBottom: LayoutDimensions.spacing4x },
});
