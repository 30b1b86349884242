import { StyleSheet, View } from 'react-native';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import type { UnixSeconds } from '../../model/searchRecords';
import { SearchProductType } from '../../model/searchVocabulary';
import { useCalendarContext } from '../calendar/CalendarContext';
import { CalendarDateTabSelector } from './CalendarDateTabSelector';

type Props = {
  isDepartureSelected: boolean;
  departureDate: UnixSeconds;
  returnDate?: UnixSeconds | null;
  departureTitle: string;
  returnTitle: string;
  productType: SearchProductType;
  /** True for the departure. */
  onPress: (isDeparture: boolean) => void;
  onRemoveReturnDate: () => void;
};

/** The two chosen dates. A press chooses which of them the next tap on a day sets, and shows its month. */
export function CalendarDateTabSelectorHeader({
  isDepartureSelected,
  departureDate,
  returnDate,
  departureTitle,
  returnTitle,
  productType,
  onPress,
  onRemoveReturnDate,
}: Props) {
  const { setShouldScrollToSelectedMonth } = useCalendarContext();
  const press = (isDeparture: boolean) => {
    onPress(isDeparture);
    setShouldScrollToSelectedMonth(true);
  };
  return (
    <ShadowView type={ShadowType.shadow10} viewStyle={styles.header}>
      <View role="tablist" aria-live="polite" style={styles.row}>
        <View style={[styles.half, styles.towardsMiddle]}>
          <CalendarDateTabSelector
            title={departureTitle}
            text={unixDateFormatter.formatToDowDayMonthInWords(departureDate)}
            isSelected={isDepartureSelected}
            testID="Departure"
            onPress={() => press(true)}
          />
        </View>
        <Text style={styles.dash}>{returnDate ? '-' : ''}</Text>
        <View style={styles.half}>
          <CalendarDateTabSelector
            title={returnTitle}
            text={
              returnDate
                ? unixDateFormatter.formatToDowDayMonthInWords(returnDate)
                : getLocalizedValueFor('mobile_app.search.add_return')
            }
            isPlaceholder={!returnDate}
            isSelected={!isDepartureSelected}
            testID="Return"
            onPress={() => press(false)}
          />
          {returnDate && productType === SearchProductType.flight ? (
            <Touchable
              aria-label={`${getLocalizedValueFor('mobile_app.search.remove')}: ${returnTitle}`}
              style={styles.remove}
              onPress={onRemoveReturnDate}
            >
              <Icon name="atomsIconsAIconsClose12Black" size={16} color={Color.gray400} />
            </Touchable>
          ) : null}
        </View>
      </View>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  // The shadow falls on what follows.
  header: { zIndex: 1, backgroundColor: Color.gray0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, flexDirection: 'row' },
  towardsMiddle: { justifyContent: 'flex-end' },
  dash: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
    width: LayoutDimensions.spacing4x,
  },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
  },
});
