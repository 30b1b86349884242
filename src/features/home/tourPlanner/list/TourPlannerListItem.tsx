import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { getLocalizedValueFor } from '../../../../localization/localize';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../../ui/components/images/FastImageWithPlaceholder';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { TourCategoryChips } from '../TourCategoryChips';
import type { Tour } from '../tour';

export type TourPlannerListItemProps = {
  tour: Tour;
  onTourPress: (tour: Tour) => void;
  onTourLongPress: (tourId: string) => void;
};

const DELETE = 'delete';

/** A long press deletes the tour; screen readers offer it as an action. */
export function TourPlannerListItem({ tour, onTourPress, onTourLongPress }: TourPlannerListItemProps) {
  const { id, image, city, title, categories } = tour;
  const thumbnail = useMemo(
    () =>
      adaptCloudinaryImageToTargetSize(image, TargetSizeType.THUMBNAIL, EcoCloudinaryConfiguration) ?? image,
    [image],
  );
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={RADIUS} viewStyle={styles.card}>
      <Touchable
        aria-label={[city.displayTitle, title, ...categories].join(', ')}
        accessibilityActions={[{ name: DELETE, label: getLocalizedValueFor('app.general.delete') }]}
        onAccessibilityAction={({ nativeEvent }) => {
          if (nativeEvent.actionName === DELETE) {
            onTourLongPress(id);
          }
        }}
        style={styles.content}
        onPress={() => onTourPress(tour)}
        onLongPress={() => onTourLongPress(id)}
      >
        <FastImageWithPlaceholder
          type={FastImageWithPlaceholderType.Thumbnail}
          source={thumbnail}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text style={styles.city}>{city.displayTitle}</Text>
          <Text style={styles.title}>{title}</Text>
          <TourCategoryChips categories={categories} style={styles.chips} />
        </View>
      </Touchable>
    </ShadowView>
  );
}

const RADIUS = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Color.gray100, backgroundColor: Color.gray0 },
  content: { flexDirection: 'row', minHeight: 120 },
  picture: { width: 100, borderTopLeftRadius: RADIUS - 1, borderBottomLeftRadius: RADIUS - 1 },
  texts: { flex: 1, padding: LayoutDimensions.spacing3x },
  city: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
  chips: { marginTop: LayoutDimensions.spacing3x },
});
