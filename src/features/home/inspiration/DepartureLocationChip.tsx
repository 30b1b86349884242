import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { searchStore } from '../../../core/stores/searchStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { loadInspirationPreferences, updateInspirationOrigin } from './inspirationActions';
import { SearchLocationHelper } from './searchLocationHelper';
import { selectInspirationSearchMask } from './selectInspirationSearchMask';

export const ChipTheme = { Default: ' default', Home: 'home' } as const;
export type ChipTheme = (typeof ChipTheme)[keyof typeof ChipTheme];

const looks: Readonly<Record<ChipTheme, { background: string; tint: string }>> = {
  [ChipTheme.Default]: { background: Color.gray0, tint: Color.gray400 },
  [ChipTheme.Home]: { background: Color.primary50, tint: Color.primary400 },
};

/** Where the inspirations depart from. */
export function DepartureLocationChipContainer({ style }: { style?: StyleProp<ViewStyle> }) {
  const departureCity = searchStore((state) =>
    SearchLocationHelper.formatCityName(selectInspirationSearchMask(state).origin),
  );
  useEffect(() => {
    // What was chosen before comes from the device.
    void searchStore.restored.then(() => {
      if (!searchStore.getState().inspirationSearchPreferences.dp?.origin) {
        loadInspirationPreferences();
      }
    });
  }, []);
  const chooseOrigin = () =>
    SearchSelectorsNavigationHelper.navigateToOriginDestinationPickerScreen(
      SearchProductType.dp,
      true,
      (location) => updateInspirationOrigin(location),
      false,
      true,
    );
  return <DepartureLocationChip departureCity={departureCity} style={style} onPress={chooseOrigin} />;
}

type Props = {
  departureCity?: string;
  theme?: ChipTheme;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress: () => void;
};

export function DepartureLocationChip({
  departureCity = '-',
  theme = ChipTheme.Home,
  style,
  testID,
  onPress,
}: Props) {
  const { background, tint } = looks[theme];
  return (
    <Touchable
      hitSlop={HIT_SLOP}
      style={[styles.chip, { backgroundColor: background }, style]}
      testID={testID}
      onPress={onPress}
    >
      <Icon name="outboundAirplaneIcon" size={16} color={tint} />
      <Text numberOfLines={1} style={[styles.label, { color: tint }]}>
        {`${getLocalizedValueFor('mobile_app.home.inspiration.from')} ${departureCity}`}
      </Text>
      <Icon name="aControlsDisclosureExpand16" size={16} color={tint} />
    </Touchable>
  );
}

const HIT_SLOP = { top: LayoutDimensions.spacing, bottom: LayoutDimensions.spacing };

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing9x,
    paddingHorizontal: LayoutDimensions.spacing3x,
    borderRadius: LayoutDimensions.spacing5x,
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
