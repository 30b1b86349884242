import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../../../ui/components/LiveRegion';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import type { OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';
import { SearchProductType } from '../../model/searchVocabulary';
import { useCalendarContext } from '../calendar/CalendarContext';
import {
  CalendarDateTabSelector,
  describeDate,
  PlaceholderCalendarDateTabSelector,
  RemoveDateButton,
} from './CalendarDateTabSelector';

type Props = {
  isDepartureSelected: boolean;
  departureDate: UnixSeconds;
  returnDate: OptionalDate;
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
  const returnTab = { isSelected: !isDepartureSelected, testID: 'Return', onPress: () => press(false) };
  const isReturnRemovable = Boolean(returnDate) && productType === SearchProductType.flight;
  const words = [
    describeDate(departureTitle, departureDate),
    returnDate ? describeDate(returnTitle, returnDate) : '',
  ];
  return (
    <ShadowView type={ShadowType.shadow10} viewStyle={styles.header}>
      <LiveRegion role="tablist" text={words.filter(Boolean).join(', ')} isNew={false} style={styles.row}>
        <CalendarDateTabSelector
          date={departureDate}
          isDepartureDate
          title={departureTitle}
          isSelected={isDepartureSelected}
          testID="Departure"
          onPress={() => press(true)}
        />
        <Text style={styles.dash}>{returnDate ? '-' : ''}</Text>
        {returnDate ? (
          <CalendarDateTabSelector
            {...returnTab}
            date={returnDate}
            isDepartureDate={false}
            title={returnTitle}
            isRemovable={isReturnRemovable}
          />
        ) : (
          <PlaceholderCalendarDateTabSelector {...returnTab} />
        )}
      </LiveRegion>
      {isReturnRemovable && <RemoveDateButton title={returnTitle} onPress={onRemoveReturnDate} />}
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  // The shadow falls on what follows.
  header: { zIndex: 1, backgroundColor: Color.gray0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  dash: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
    width: LayoutDimensions.spacing4x,
  },
});
