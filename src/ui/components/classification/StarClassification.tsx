import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { getStarClassificationType, StarClassificationType } from './starClassificationType';

const StarClassificationTypeIconMap: Record<StarClassificationType, IconName> = {
  [StarClassificationType.Stars]: 'star',
  [StarClassificationType.Suns]: 'sun',
};

type StarClassificationProps = {
  /** A half point isn't drawn. */
  stars?: number;
  style?: StyleProp<ViewStyle>;
};

/** The official category of a hotel. */
export function StarClassification({ stars = 0, style }: StarClassificationProps) {
  const [type] = useState(() => getStarClassificationType());
  const count = Math.floor(stars);
  if (!(count > 0)) {
    return null;
  }
  return (
    <View
      accessible
      role="img"
      aria-label={`${getLocalizedValueFor('mobile_app.search.filters.stars')}: ${count}`}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, index) => `starClassificationIcon${index}`).map((key) => (
        <Icon key={key} name={StarClassificationTypeIconMap[type]} size={16} color={Color.rating_icon} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flex: 1,
    marginVertical: LayoutDimensions.spacing,
  },
});
