import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const ICON_SIZE = 16;

export const BaggageType = { smallItem: 'SmallItem', carryOn: 'CarryOn', checked: 'Checked' } as const;
export type BaggageType = (typeof BaggageType)[keyof typeof BaggageType];

type Look = { icon: IconName; included: TranslationKey; notIncluded: TranslationKey };

const looks: Record<BaggageType, Look> = {
  [BaggageType.smallItem]: {
    icon: 'smallBag',
    included: 'mobile_app.flight.results.baggage.small',
    // Every fare includes a small item.
    notIncluded: 'mobile_app.flight.results.baggage.small',
  },
  [BaggageType.carryOn]: {
    icon: 'cabinBag',
    included: 'mobile_app.flight.results.baggage.carry_on',
    notIncluded: 'mobile_app.flight.results.baggage.carry_on.not',
  },
  [BaggageType.checked]: {
    icon: 'checkedBag',
    included: 'mobile_app.flight.results.baggage.checked',
    notIncluded: 'mobile_app.flight.results.baggage.checked.not',
  },
};

type BaggageIndicatorProps = {
  type: BaggageType;
  /** The price includes it. */
  enabled?: boolean;
  withText?: boolean;
  testID?: string;
};

export function BaggageIndicator({
  type,
  enabled = false,
  withText = false,
  testID = '',
}: BaggageIndicatorProps) {
  const { icon, included, notIncluded } = looks[type];
  const id = `FlightLegSegment${testID}Baggage${type}`;
  const picture = (
    <View testID={`${id}Icon`}>
      <Icon name={icon} size={ICON_SIZE} color={enabled ? Color.gray800 : Color.gray200} />
      {!enabled && <View style={styles.strike} />}
    </View>
  );
  if (!withText) {
    return picture;
  }
  return (
    <View style={styles.row}>
      {picture}
      <Text style={[styles.text, !enabled && styles.missing]} testID={`${id}Label`}>
        {getLocalizedValueFor(enabled ? included : notIncluded)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  // Colour alone wouldn't tell everyone. The white edge parts the line from the picture below it.
  strike: {
    position: 'absolute',
    top: ICON_SIZE / 2 - 1.5,
    left: -1,
    width: ICON_SIZE + 2,
    height: 3.5,
    borderBottomWidth: 2,
    borderColor: Color.gray0,
    backgroundColor: Color.gray200,
    transform: [{ rotate: '45deg' }],
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
  missing: { color: Color.gray400 },
});
